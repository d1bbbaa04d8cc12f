/*
 * Loads one trip together with its row in the list, merges both into a TravelSummary, and offers
 * the buttons that the trip's state and the user's part in it allow. load feeds useRequestSummary,
 * and the summary it yields decides the id of later calls, the buttons and the details shown.
 * Approving, rejecting and withdrawing go through run of useRequestAction, while sending again and
 * the approval routing open other scenes with what was loaded.
 */
import { useState } from 'react'

import { travelActionExecute } from '../../../actions/travel'
import { type Id, inPath } from '../../../api/byValue'
import type { Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import type { BegunRequest } from '../../../requests/BegunRequest'
import { decide } from '../../../requests/decide'
import { logAnswer } from '../../../requests/logAnswer'
import { managerQuery } from '../../../requests/ManagerDetails'
import { isOwn, type RequestListContext } from '../../../requests/RequestListContext'
import { RequestSummary } from '../../../requests/RequestSummary'
import { useRequestAction } from '../../../requests/useRequestAction'
import { useRequestSummary } from '../../../requests/useRequestSummary'
import { t } from '../../../texts/translator'
import type { BarButton } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { warn } from '../../../ui/dialogs'
import { RequestStatus } from '../../../ui/requestStatus'
import { resubmission } from '../form/resubmission'
import type { TravelFormScene } from '../form/TravelFormProps'
import type { TravelRequest } from '../TravelRequest'
import { travelEvents } from './travelEvents'
import { TravelRequestDetails } from './TravelRequestDetails'
import { findListed } from './findListed'
import { type TravelRequestItem, travelRequests, tripOf } from './travelRequests'
import { canSendAgain, readSummary, type TravelSummary, whyStuck } from './TravelSummary'

interface Props {
  /** The trip's own number, or that of the approval; as text when a push message names it. */
  requestId: Id
  /** The list that the trip belongs to. */
  travel_request_type: RequestListContext<'travels'>
  /** What the list says of it that has opened it. */
  listed?: TravelRequestItem
  /** Where it is sent again. */
  form?: TravelFormScene
}

/** One trip in full, with what its owner or an approver can do about it. */
export default function TravelSummaryContainer({ requestId, travel_request_type, listed, form = 'TravelForm' }: Props) {
  const { call } = useCall()
  // requestedSummary is the name of the call that load makes, so the list's context decides which
  // one is asked for the trip.
  const { manager_details: manager, requestedSummary } = travel_request_type
  const events = travelEvents(travel_request_type)
  // This form goes along with an id sent as a field. load builds its own with '?', since there the
  // query follows the id directly.
  const queryString = managerQuery(manager)
  const { summary, isAwaited, failure, reload, sendAsSeen } = useRequestSummary(load, (loaded) =>
    whyStuck(loaded, travel_request_type),
  )
  const { busy, run } = useRequestAction(sendAsSeen, summary?.request.request_code, requestId)
  // The setter is left out on purpose of the state: it holds one object for as long as the screen
  // is mounted, so pressing the button twice hands the form the same begun object and not a new
  // one.
  const [begun] = useState<BegunRequest>({ request: 'new' })
  // Once a row is known its id wins, which for an approver is the number of the approval where the
  // row has one. Until then the id that opened the screen has to do.
  const id = summary?.listed ? travelRequests.idOf(summary.listed) : inPath(requestId)

  async function load(): Promise<Reply<TravelSummary>> {
    // Not awaited here, so that the search in the list can run beside it when the trip's code is
    // already at hand.
    const trip = call(travelActionExecute, requestedSummary, {
      queryString: `${inPath(requestId)}${managerQuery(manager, '?')}`,
    })
    // The search needs the code. A row from the list has it at once; without one it comes out of
    // the trip's reply, and the two calls run one after the other.
    const { request_code } = listed ? tripOf(listed) : readSummary((await trip).body?.data).request
    // The trip's own failure is returned before the search counts. A search that failed or found
    // nothing gives a falsy value, so the row of the last load, then the one from the props, takes
    // its place.
    const [reply, found] = await Promise.all([trip, findListed(call, travel_request_type, requestId, request_code)])
    if (!reply.ok) return reply
    // The list may say more by now than when it opened the trip, if the trip is still to be found there.
    const data = readSummary(reply.data, (found.ok && found.data) || summary?.listed || listed)
    // The server may refuse to list none. But a trip that awaits a decision is there, and the list alone says whose it is.
    if (!found.ok && !data.listed && (!found.body || data.approval?.isAwaited)) return found
    // A trip without legs counts as a failed load, even though the server's reply was ok.
    return data.request.travel_legs.length > 0 ? { ...reply, data } : { ok: false, message: t('common.please_retry') }
  }

  const decisions = () =>
    decide(run, {
      question: (isApproved) =>
        t(isApproved ? 'travel.travel_summary.approve_request' : 'travel.travel_summary.reject_request'),
      rejectEvents: events.reject,
      required: t('travel.travel_summary.remarks_required'),
      // The same id and manager query serve the decision and the withdrawal, so both act on the
      // trip as this list knows it.
      send: (answer) => call(travelActionExecute, 'post_approveRejectRequest', { id, ...answer, queryString }),
      done: (outcome) => t('travel.travel_summary.travel_request_alert', { type: outcome }),
    })

  const withdraw = () =>
    run({
      ask: () => logAnswer(events.withdraw, warn(t('travel.travel_summary.withdraw_travel_request'))),
      send: () => call(travelActionExecute, 'delete_travelRequest', { id, queryString }),
      failureTitle: t('common.error'),
      done: [t('travel.travel_summary.withdraw_request_success')],
    })

  // The fields taken from the old trip are spread first, so the context and begun set here win
  // over any of the same name.
  function sendAgain(request: TravelRequest) {
    firebaseLogEvent(events.resubmit)
    open(form, { ...resubmission(request), travel_request_type, begun })
  }

  // The order of the checks matters. An approval settles it first, so an approver gets the two
  // decisions or nothing, never the owner's buttons. Sending again comes next, before the status
  // is compared with pending.
  function buttonsOf(loaded: TravelSummary): BarButton[] {
    const { request, approval } = loaded
    if (approval) return approval.isAwaited ? decisions() : []
    const color = colors.velmoraButtonRed
    if (canSendAgain(loaded, travel_request_type)) {
      return [{ text: t('travel.travel_summary.resubmit_travel'), color, onPress: () => sendAgain(request) }]
    }
    // An approved trip on the user's own list, for instance, ends here with no button.
    return isOwn(travel_request_type) && request.request_status === RequestStatus.pending
      ? [{ text: t('travel.travel_summary.withdraw_request'), color, onPress: () => void withdraw() }]
      : []
  }

  function openRoute(loaded: TravelSummary) {
    firebaseLogEvent(events.openRoute)
    open('TravelApprovalRoutingContainer', { summary: loaded, travel_request_type })
  }

  return (
    <RequestSummary
      title={t('travel.travel_summary.summary')}
      manager={manager}
      busy={busy || isAwaited}
      failure={failure}
      reload={reload}
      buttons={summary ? buttonsOf(summary) : []}
      firebase={{ sceneName: events.summaryScreen, className: events.summaryClass, logEvent: events.summaryOpened }}
    >
      {summary ? <TravelRequestDetails summary={summary} onOpenRoute={() => openRoute(summary)} /> : null}
    </RequestSummary>
  )
}
