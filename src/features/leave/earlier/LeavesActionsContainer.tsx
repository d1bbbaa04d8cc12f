/*
 * Builds the earlier leave menu: tiles for lists, balances, drafts and the calendar, and a button
 * that begins an application. The optional manager_details run through all of it, into the request
 * contexts, the analytics names and the choice of tiles. Most tiles only log and open a scene by
 * its key, while the calendar must first ask the server for its address. ModuleHome receives null
 * in the place of a tile that doesn't apply.
 */
import { otherActionExecute } from '../../../actions/other'
import { record, text } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { type ManagerDetails, managesOwnRequests } from '../../../requests/ManagerDetails'
import { ModuleHome } from '../../../requests/ModuleHome'
import { type Notified, pendingCount } from '../../../requests/pendingCount'
import { requestContext } from '../../../requests/RequestListContext'
import { CalendarTileIcon, TeamBalanceTileIcon } from '../../../requests/tileIcons'
import { useRequestTiles } from '../../../requests/useRequestTiles'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { useAnswer } from '../../../ui/useAnswer'

interface Props extends Notified {
  manager_details?: ManagerDetails
}

/** The earlier menu of leave, for the user or for the manager in whose place the user acts. */
export default function LeavesActionsContainer({ manager_details, notificationList }: Props) {
  const dataOf = useAnswer()
  const { busy, call } = useCall()
  // The team balance tile needs this flag as well as managesOwnRequests; the tiles made with
  // ownTile need only the latter.
  const { isManager } = useAppSelector((state) => state.authReducer)
  // Empty for the user's own leave, so that the event names below stay without a suffix.
  const onBehalf = manager_details ? '_on_behalf_of' : ''
  const leave_request_type = requestContext('leaves', 'my_requests', manager_details)

  // Fetches the address of the calendar and opens it in the web view. The manager's employment id
  // is sent only when acting for one.
  async function openCalendar(): Promise<void> {
    firebaseLogEvent('click_calendar')
    const parameters = manager_details ? { pa_manager_employment_id: manager_details.employment_info_id } : {}
    const calendar = await dataOf(
      call(otherActionExecute, 'post_calendarURL', parameters).then(as(record({ url: text }))),
    )
    // No answer ends it here without a further notice; an answer whose url is empty gets one on
    // the next line.
    if (!calendar) return
    if (!calendar.url) return notify(t('common.oops'), t('common.please_retry'))
    open('WebViewContainer', { source: calendar.url, disableHeader: true, isLoading: true })
  }

  // The shared tiles get their actions from here; the callbacks pass the same manager on, so that
  // a list opened for a manager stays that manager's.
  const tiles = useRequestTiles(manager_details, {
    openList: (kind) => {
      firebaseLogEvent(`click_${kind}${onBehalf}_leaves`)
      open('LeaveRequestListContainer', { leave_request_type: requestContext('leaves', kind, manager_details) })
    },
    openDrafts: () => open('LeaveDraftListContainer', { leave_request_type }),
    openManagers: () => {
      firebaseLogEvent('click_on_behalf_of_leaves')
      open('TeamListContainer', { action_type: 'leaves' })
    },
  })
  // Keeps a tile only where managesOwnRequests allows it. The comma in the type parameter keeps
  // TSX from reading it as an element.
  const ownTile = <Tile,>(tile: Tile) => (managesOwnRequests(manager_details) ? tile : null)

  const screen = manager_details ? 'on_behalf_of_manager_leaves_screen' : 'leaves_screen'
  return (
    <ModuleHome
      title={t('leaves.title')}
      heading={t('leaves.manage_leave')}
      manager={manager_details}
      busy={busy}
      firebase={{ sceneName: screen, className: 'LeavesScreen', logEvent: `view_${screen}` }}
      tiles={[
        tiles.myRequests,
        ownTile({
          tileText: t('leaves.my_balance.title'),
          tileImage: <TeamBalanceTileIcon />,
          redirect: () => {
            firebaseLogEvent(`click_my_leave_balance${onBehalf}`)
            open('MyLeaveBalanceContainer', { leave_request_type })
          },
        }),
        isManager && managesOwnRequests(manager_details)
          ? {
              tileText: t('common.team_balance'),
              tileImage: <TeamBalanceTileIcon />,
              // Opened without any props, so no manager goes along.
              redirect: () => {
                firebaseLogEvent('click_team_leave_balance')
                open('EmployeeLeavesSearchContainer')
              },
            }
          : null,
        { ...tiles.teamRequests, badge: pendingCount({ notificationList }) },
        tiles.onBehalf,
        tiles.withdrawn,
        ownTile({
          tileText: t('common.calendar'),
          tileImage: <CalendarTileIcon />,
          redirect: () => void openCalendar(),
        }),
        tiles.drafts,
      ]}
      submit={{
        text: t('leaves.apply_leave.title'),
        testID: 'leave_actions_apply',
        // An empty onBehalf stays empty through the &&, which logs click_apply_leaves; with a
        // manager it is click_apply_leaves_on_behalf_of_leaves.
        onPress: () => {
          firebaseLogEvent(`click_apply_leaves${onBehalf && '_on_behalf_of_leaves'}`)
          open('MyLeavesContainer', { leave_request_type })
        },
      }}
    />
  )
}
