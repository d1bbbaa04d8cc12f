/*
 * Lists the people who report to the user, or to the manager in whose place the user acts, and
 * narrows them by a search. The team is loaded through one request, and typing only filters what
 * has arrived. A tap hands the person to onChoose, which by default opens that person's balances
 * with the same manager. The search bar stands in for the header, so its cancel button is what
 * closes the screen here.
 */
import { useState } from 'react'

import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { ListRow } from '../../../ui/ListRow'
import { LoadedList } from '../../../ui/LoadedList'
import { PersonPhoto } from '../../../ui/PersonPhoto'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { SearchBar } from '../../../ui/SearchBar'
import type { DirectReport } from './DirectReport'
import { fetchTeam } from './useBalances'

/**
 * Names for analytics when no manager is given; the keys have to match those of managersTeam, as
 * the screen reads either through one variable.
 */
const ownTeam = {
  screen: 'team_leave_balance_screen',
  view: 'view_team_leave_balance_screen',
  focus: 'focus_team_leave_balance_screen',
  cancel: 'click_cancel_team_leave_balance_screen',
}

const managersTeam = {
  screen: 'on_behalf_of_team_balance_screen',
  view: 'view_team_leave_balance_on_behalf',
  focus: 'focus_team_leave_balance_on_behalf',
  cancel: 'click_x_team_leave_balance_on_behalf',
}

/** A search takes the title and the name as one text. */
const searchText = ({ user, functional_title }: DirectReport) => `${functional_title} ${user.name}`.toUpperCase()

interface Props {
  /**
   * Decides three things together: whose team is fetched, which analytics names are used and what
   * the banner gets.
   */
  manager_details?: ManagerDetails
  /** Opens somebody's balances elsewhere. */
  onChoose?: (report: DirectReport) => void
}

/** Whose balances a manager wants to see. */
export default function TeamLeaveSearchBalanceContainer({
  manager_details,
  onChoose = (item) => open('TeamLeaveBalanceContainer', { item, manager_details }),
}: Props) {
  const scene = useScene()
  const { call } = useCall()
  // The search text isn't part of the request, so a match is sought only among the people in this
  // reply.
  const team = useLoad(() => fetchTeam(call, manager_details))
  // Both sides are put in capitals before comparing. With the title "Nurse" and the name "Ann
  // Lee", "nurse ann" is found, but "ann nurse" isn't, since the order counts. An empty search
  // matches everybody.
  const [search, setSearch] = useState('')
  const names = manager_details ? managersTeam : ownTeam

  function cancel() {
    // Logged for the button in the search bar only; leaving the screen in another way doesn't pass
    // through here.
    firebaseLogEvent(names.cancel)
    scene.close()
  }

  return (
    <ScreenLayout
      disableHeader
      title={t('common.team_balance')}
      firebase={{ sceneName: names.screen, className: names.screen, logEvent: names.view }}
    >
      <SearchBar
        value={search}
        onChangeText={setSearch}
        onCancel={cancel}
        autoFocus={false}
        onFocus={() => firebaseLogEvent(names.focus)}
      />
      <OnBehalfBanner manager={manager_details} />
      <LoadedList
        load={team}
        items={team.data?.filter((report) => searchText(report).includes(search.toUpperCase()))}
        keyOf={({ user }) => String(user.id)}
        renderItem={(report) => (
          <ListRow
            left={<PersonPhoto uri={report.user.profile_picture} size={40} />}
            title={report.user.name}
            description={[report.employee_number, report.functional_title].filter(Boolean).join('\n')}
            onPress={() => onChoose(report)}
          />
        )}
      />
    </ScreenLayout>
  )
}
