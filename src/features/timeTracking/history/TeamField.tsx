/*
 * Loads the timesheet and offers its teams of the type DIRECT in a dropdown. If loading fails, a
 * message with a retry takes the dropdown's place. The whole team goes to onSelect, as the form
 * also needs its id and whether it requires a description.
 */
import { useLoad } from '../../../api/useLoad'
import { t } from '../../../texts/translator'
import { LoadFailure } from '../../../ui/LoadFailure'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'
import { DIRECT, type TimeTrackingTeam } from '../Timesheet'
import { useTimesheet } from '../useTimesheet'

/**
 * The name alone is enough to show the choice before the teams have loaded.
 */
interface Props {
  /** The name of the chosen team. */
  value?: string
  onSelect: (team: TimeTrackingTeam) => void
}

/** Chooses one of the teams for which the user can log a session. */
export function TeamField({ value, onSelect }: Props) {
  const { load } = useTimesheet()
  const { data: timesheet, failure, reload } = useLoad(load)
  if (failure) return <LoadFailure message={failure} onRetry={reload} />
  return (
    <OutlinedDropdown
      header={t('timetracking.team')}
      placeholder={t('timetracking.select_team_name')}
      value={value}
      options={timesheet?.teams
        .filter(({ team_type }) => team_type === DIRECT)
        .map((team) => ({ label: team.name, value: team }))}
      onSelect={onSelect}
    />
  )
}
