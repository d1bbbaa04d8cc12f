/*
 * Shows the balances, the tiles and the apply button of the leave module, and checks on opening
 * whether the user has left a leave incomplete. Two loads run side by side: the policies for the
 * cards, and the search for an incomplete leave, which feeds the dialog. Both run again when
 * records change, the search only if one was found before. Most ways out carry the manager along,
 * so that the next screen acts for the same person.
 */
import { useEffect, useEffectEvent, useState } from 'react'

import { leaveActionExecute } from '../../actions/leave'
import { useRecordChanges } from '../../api/recordChanges'
import { as, isUnanswered } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useScene } from '../../platform/navigation'
import { useAppSelector } from '../../reducers/store'
import { type ManagerDetails, managesOwnRequests } from '../../requests/ManagerDetails'
import { ModuleHome } from '../../requests/ModuleHome'
import { requestContext, type RequestKind } from '../../requests/RequestListContext'
import { CalendarTileIcon, TeamBalanceTileIcon } from '../../requests/tileIcons'
import { useRequestTiles } from '../../requests/useRequestTiles'
import { t } from '../../texts/translator'
import { LoadFailure } from '../../ui/LoadFailure'
import { useAfterClosing } from '../../ui/useAfterClosing'
import { LeaveBalanceCards } from './balances/LeaveBalanceCards'
import { fetchPolicies, useBalances } from './balances/useBalances'
import { firstIncomplete, type IncompleteLeave } from './IncompleteLeave'
import { IncompleteLeaveDialog } from './IncompleteLeaveDialog'
import type { LeavePolicy } from './LeavePolicy'

interface Props {
  manager_details?: ManagerDetails
}

/** Where everything about leave begins, for the user or for the manager in whose place the user acts. */
export default function LeaveModuleHomeContainer({ manager_details }: Props) {
  const scene = useScene()
  const { busy, call, callQuietly } = useCall()
  const { busy: isOpening, loadBalance } = useBalances(manager_details)
  const { isManager, is_PA } = useAppSelector((state) => state.authReducer)
  // Stays set after the dialog is answered, since `apply` hands it on and a change of records
  // looks at it.
  const [incomplete, setIncomplete] = useState<IncompleteLeave>()
  // Kept apart from `incomplete`, so that closing the dialog doesn't forget the leave.
  const [isDialogOpen, setIsDialogOpen] = useState(false)

  // Takes the way of sending as a parameter, so that the same search can run through `call` or
  // `callQuietly`.
  async function findIncomplete(send = call) {
    firebaseLogEvent('click_incomplete_leaves')
    const reply = await send(leaveActionExecute, 'get_getInProgressRequest').then(as(firstIncomplete))
    // Without an answer nothing new is known, so an earlier find and its dialog stay as they are.
    if (isUnanswered(reply)) return
    // A failed reply counts as nothing found: it clears the earlier find and closes the dialog.
    const found = reply.ok ? reply.data : undefined
    setIncomplete(found)
    setIsDialogOpen(Boolean(found))
  }

  const start = useEffectEvent(() => {
    // What the user left incomplete is no business of the manager's.
    if (!manager_details) void findIncomplete()
  })
  // Runs on mounting only. As an effect event, `start` reads current values without having to be a
  // dependency.
  useEffect(() => {
    start()
  }, [])

  const { data: policies, failure, reload } = useLoad(() => fetchPolicies(callQuietly, manager_details))
  useRecordChanges((by) => {
    reload(by)
    // Once the user has dealt with one, there may be another. A message may also have kept them from it.
    if (incomplete) void findIncomplete(by === 'user' ? call : callQuietly)
  })

  // Needs no check for a manager, as the failure that offers it is shown only to users acting for
  // themselves. It repeats the search too, which may have failed along with the policies.
  function retry() {
    void findIncomplete()
    reload()
  }

  // Goes into the event names: opening "my_requests" logs "click_my_requests_leaves", or
  // "click_my_requests_on_behalf_leaves" for a manager.
  const onBehalf = manager_details ? '_on_behalf' : ''
  const context = (kind: RequestKind) => requestContext('leaves', kind, manager_details)

  // Shared by the dialog and the apply button. A leave found incomplete goes along from either,
  // also when the user presses the button later.
  const apply = () => open('ApplyLeaveRequestListContainer', { leave_request_type: context('my_requests'), incomplete })

  // The answer comes while the dialog is still on the screen, so moving on goes through
  // `useAfterClosing` instead of happening at once.
  const goOn = useAfterClosing((isSubmitting: boolean) => (isSubmitting ? apply() : scene.closeTo('navigationBar')))

  function answerIncomplete(isSubmitting: boolean) {
    setIsDialogOpen(false)
    goOn(isSubmitting)
  }

  // Opens nothing unless the balance could be loaded.
  async function openBalance(policy: LeavePolicy) {
    firebaseLogEvent('click_my_leave_balance')
    const balance = await loadBalance(policy)
    if (balance) open('LeaveModuleBalanceContainer', { balance, policies: policies ?? [] })
  }

  const tiles = useRequestTiles(manager_details, {
    openList: (kind) => {
      firebaseLogEvent(`click_${kind}${onBehalf}_leaves`)
      open('LeaveModuleRequestListContainer', { leave_request_type: context(kind) })
    },
    // Drafts have no kind of their own here, and travel with the context of "my_requests".
    openDrafts: () => {
      firebaseLogEvent(`click_draft${onBehalf}_leaves`)
      open('LeaveModuleDraftListContainer', { leave_request_type: context('my_requests') })
    },
    openManagers: () => {
      firebaseLogEvent('click_on_behalf_leaves')
      open('OnBehalfOfContainer', { action_type: 'leaves' })
    },
  })
  const teamBalances = {
    tileText: t('common.team_balance'),
    tileImage: <TeamBalanceTileIcon />,
    // Gets the bare manager details, not a request context as the lists do.
    redirect: () => {
      firebaseLogEvent(`click_team_leave_balance${onBehalf}`)
      open('TeamLeaveSearchBalanceContainer', { manager_details })
    },
  }
  const calendar = {
    tileText: t('common.calendar'),
    tileImage: <CalendarTileIcon />,
    redirect: () => {
      firebaseLogEvent('click_leaves_calendar')
      open('LeaveModuleCalendarModuleContainer', { manager_details })
    },
  }

  const screen = manager_details ? 'on_behalf_of_manager_leaves_screen' : 'leaves_screen'
  return (
    <ModuleHome
      title={t('leaves.title')}
      heading={t('leaves.manage_leave')}
      manager={manager_details}
      busy={busy || isOpening}
      firebase={{ sceneName: screen, className: 'LeavesScreen', logEvent: `view_${screen}` }}
      tiles={[
        tiles.myRequests,
        tiles.teamRequests,
        isManager || (is_PA && manager_details) ? teamBalances : null,
        tiles.onBehalf,
        tiles.withdrawn,
        tiles.drafts,
        managesOwnRequests(manager_details) ? calendar : null,
      ]}
      submit={{
        text: t('leaves.apply_leave.title'),
        testID: 'leave_actions_apply',
        // The `&&` adds the suffix only for a manager: without one the empty `onBehalf` leaves
        // "click_apply_leaves".
        onPress: () => {
          firebaseLogEvent(`click_apply_leaves${onBehalf && '_on_behalf_of_leaves'}`)
          apply()
        },
      }}
    >
      {manager_details ? null : failure && !policies ? (
        <LoadFailure message={failure} onRetry={retry} />
      ) : (
        <LeaveBalanceCards
          policies={policies}
          onChoose={(policy) => void openBalance(policy)}
          onSeeMore={() => open('MyLeaveModuleBalanceContainer')}
        />
      )}
      {incomplete ? (
        <IncompleteLeaveDialog visible={isDialogOpen} date={incomplete.day.date} onAnswer={answerIncomplete} />
      ) : null}
    </ModuleHome>
  )
}
