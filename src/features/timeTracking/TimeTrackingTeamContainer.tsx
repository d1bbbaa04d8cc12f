/*
 * Lists the teams that can be clocked into directly and takes the chosen one through the office
 * check. A team without a QR code is clocked in right after that check; for the others the team
 * and its whereabouts are kept in state until the scanner delivers a code. Both ways end in
 * clockIn, which moves on to the running session or refreshes the list.
 */
import { useState } from 'react'
import { FlatList } from 'react-native'

import { list, record, type ValueOf } from '../../api/readers'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { isTappingOn } from '../../platform/taps'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { ListRow } from '../../ui/ListRow'
import { QRScannerModal } from '../../ui/QRScannerModal'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useAfterClosing } from '../../ui/useAfterClosing'
import type { Whereabouts } from './office/readWhereabouts'
import { useOffice } from './office/useOffice'
import { tellUnrecorded } from './tellUnrecorded'
import { DIRECT, Step, type Timesheet, type TimeTrackingTeam, timeTrackingTeam } from './Timesheet'
import { LATE, useClock } from './useClock'
import { useTimesheet } from './useTimesheet'

const firebase = {
  sceneName: 'time_tracking_team_active_screen',
  className: 'TimeTrackingTeamActiveScreen',
  logEvent: 'view_select_team_time_tracking',
}

export const reads = record({ filtered_teams: list(timeTrackingTeam) })

/** Lets the user choose the team to clock in with. */
export default function TimeTrackingTeamContainer({ filtered_teams }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { busy, load } = useTimesheet()
  const { busy: isClocking, clock } = useClock()
  const office = useOffice(LATE)
  // Starts with the teams handed over and is replaced by those of each newer timesheet.
  const [teams, setTeams] = useState(filtered_teams)
  /** The team whose code is being read, and where its office check has passed. */
  const [scanned, setScanned] = useState<{ team: TimeTrackingTeam; whereabouts?: Whereabouts }>()
  const [isScanning, setIsScanning] = useState(false)

  /** Those that clock in as the given ones do, with a QR code or without. */
  function show(timesheet: Timesheet) {
    // The first team handed over stands for all: if its qr_code_enable is false, a newer timesheet
    // is cut down to teams with false. It is read from the props and not from the state, so the
    // kind survives an empty refresh. With no team handed over, nothing is filtered out.
    const [given] = filtered_teams
    setTeams(timesheet.teams.filter(({ qr_code_enable }) => !given || qr_code_enable === given.qr_code_enable))
  }

  async function refresh() {
    const reply = await load()
    if (reply.ok) show(reply.data)
    else await notify(t('common.oops'), reply.message)
  }

  async function choose(team: TimeTrackingTeam) {
    // The way to clock in was chosen there, and a team counts at once.
    if (isTappingOn()) return
    firebaseLogEvent('click_select_team_time_tracking')
    const entry = await office.enter(team)
    // Without an entry nothing has been recorded or kept, so the user can simply choose again.
    if (!entry) return
    if (!team.qr_code_enable) return clockIn(team, entry.whereabouts)
    // The office check takes time, and the user may have left meanwhile; the scanner must not open
    // over another screen.
    if (!scene.isOnTop()) return tellUnrecorded()
    firebaseLogEvent('click_clock_in_qr_time_tracking')
    // Kept because the code arrives later, in a callback that knows neither the team nor the
    // whereabouts.
    setScanned({ team, ...entry })
    setIsScanning(true)
  }

  // The code stays undefined for teams without QR, and check_in_data with it.
  async function clockIn(team: TimeTrackingTeam, whereabouts?: Whereabouts, code?: string) {
    firebaseLogEvent('click_clock_in_auto_time_tracking')
    // When no timesheet comes back, neither branch below runs and the list stays as it is.
    const timesheet = await clock(Step.clockIn, { team_id: team.id, check_in_data: code }, whereabouts)
    // Somebody who clocked in elsewhere meanwhile is shown that session.
    if (timesheet?.is_clock_in) scene.replace('TimeTrackingListContainer')
    else if (timesheet) show(timesheet)
  }

  const sendCode = useAfterClosing(
    (code: string) => {
      if (scanned) void clockIn(scanned.team, scanned.whereabouts, code)
    },
    { hasAgreed: true },
  )

  // Teams of other types are dropped only while rendering, so the empty state also appears when
  // the state holds nothing but rostered ones.
  return (
    <ScreenLayout
      headerText={t('timetracking.select_team_name')}
      busy={busy || isClocking || office.busy}
      firebase={firebase}
    >
      <FlatList
        data={teams.filter(({ team_type }) => team_type === DIRECT)}
        keyExtractor={({ id }) => String(id)}
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        ListEmptyComponent={
          <EmptyState
            imageUri={require('../../resources/assets/No_Internet.png')}
            headingText={t('timetracking.no_team_title')}
            emptyStateText={t('timetracking.no_team_description')}
          />
        }
        renderItem={({ item }) => (
          <ListRow
            title={item.name}
            iconName="arrow-right"
            iconColor={colors.velmoraOrange}
            onPress={() => void choose(item)}
          />
        )}
      />
      {office.dialog}
      <QRScannerModal
        visible={isScanning}
        onClose={() => {
          firebaseLogEvent('click_clock_in_qr_time_tracking')
          setIsScanning(false)
        }}
        onSuccess={({ data }) => {
          // The scanner is told to close before the code is passed on, as sendCode is tied to that
          // closing.
          setIsScanning(false)
          sendCode(data)
        }}
      />
    </ScreenLayout>
  )
}
