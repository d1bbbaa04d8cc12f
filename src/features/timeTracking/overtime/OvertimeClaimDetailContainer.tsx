/*
 * Shows one overtime claim and, while it is pending, lets the user approve or reject it. The claim
 * handed over by the list can be drawn at once; `load` fetches the list again and picks the claim
 * with the same id. A decision goes out through `decide`, which reports the outcome, closes the
 * summary and then announces that records have changed, unless nothing was sent.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { rosteringActionExecute } from '../../../actions/rostering'
import { isSame } from '../../../api/byValue'
import { record, text, type ValueOf } from '../../../api/readers'
import { recordsChanged, useRecordChanges } from '../../../api/recordChanges'
import { isUnsent, notSent, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { isTappingOn } from '../../../platform/taps'
import { closeSummary } from '../../../requests/closeSummary'
import { decisionButtons } from '../../../requests/decisionButtons'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { notify, notifyFailure } from '../../../ui/dialogs'
import { formatDuration } from '../../../ui/formatDuration'
import { Heading } from '../../../ui/Heading'
import { generateStatus, RequestStatus } from '../../../ui/requestStatus'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SessionTimes } from '../SessionTimes'
import { momentOf, secondsOf } from '../times'
import { fetchClaims, type OvertimeClaim, overtimeClaim } from './OvertimeClaim'
import { teamRequestScreen } from './teamRequestScreen'

export const reads = record({
  overtimeDetails: overtimeClaim,
  /** The length of the whole session, as the list shows it. */
  totalTime: text,
})

/** An overtime claim in full. As long as it is pending, the team lead decides on it here. */
export default function OvertimeClaimDetailContainer({ overtimeDetails, totalTime }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { busy, isBusy, call, callQuietly, track } = useCall()
  // The claim from the list is also the default, so there is something to draw for as long as
  // `data` is undefined.
  const { data: claim = overtimeDetails, reload, sendAsSeen } = useLoad(load, undefined, overtimeDetails)
  useRecordChanges(reload)
  // A status without a text becomes '', so that the texts below get a string and not undefined.
  const status = generateStatus(claim.status) ?? ''

  // Fetches all claims and searches them, passing a failed reply on as it is. A claim that is no
  // longer among them yields `notSent()` and not a success without data.
  async function load(): Promise<Reply<OvertimeClaim>> {
    const claims = await fetchClaims(callQuietly)
    if (!claims.ok) return claims
    const data = claims.data.find(({ id }) => isSame(id, overtimeDetails.id))
    return data ? { ...claims, data } : notSent()
  }

  async function decide(isApproved: boolean) {
    // The list has a row there, and nothing is asked before it counts.
    if (isBusy() || isTappingOn()) return
    // Logged after the guard, so that a tap that is ignored doesn't count as a decision.
    firebaseLogEvent(`click_${isApproved ? 'approve' : 'reject'}_ot_claims_time_tracking`)
    const answer = { is_approved: isApproved ? 1 : 0, ot_claim_id: claim.id }
    // The request is wrapped in a function, so that it doesn't start before `sendAsSeen` calls it.
    const reply = await track(sendAsSeen(() => call(rosteringActionExecute, 'post_approveRejectClaim', answer)))
    // Both notices are awaited, so the steps below don't run until they have resolved.
    if (reply.ok) await notify(t('common.success'), reply.message)
    else await notifyFailure(reply, t('common.error'), t('common.check_status'))
    // When nothing was sent, nothing can have changed: the screen stays, and the user can decide
    // again. Other failures go on, since the decision may have counted all the same.
    if (isUnsent(reply)) return
    // The list loads anew, and tells what has counted.
    closeSummary(scene)
    recordsChanged()
  }

  // The total from the list is used only while `claim` is the very object that was handed over. A
  // loaded claim is another object, even with equal fields, and gets its total from its own
  // `total_hour`. The buttons depend on the claim's current status, so they disappear once a
  // reload shows it as decided.
  return (
    <ScreenLayout headerText={t('timetracking.overtime_details')} busy={busy} firebase={teamRequestScreen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <Heading textStyle={styles.name}>{claim.request_by}</Heading>
          <AppText textStyle={styles.small}>
            {t('timetracking.submitted_on', { date: writeInWords(claim.created_at, 'D MMM YYYY') })}
          </AppText>
        </View>
        <SessionTimes
          start={momentOf(claim.clock_in_date, claim.clock_in_time)}
          end={momentOf(claim.clock_out_date, claim.clock_out_time)}
          total={claim === overtimeDetails ? totalTime : formatDuration(secondsOf(claim.total_hour))}
          timeFormat="h:mm:ss A"
        />
        <SummaryItem
          heading={t('common.status')}
          content={
            claim.approved_by
              ? t('timetracking.overtime_approval_status', { status, approver: claim.approved_by })
              : status
          }
        />
        <SummaryItem
          heading={t('timetracking.buffer_time')}
          content={t('timetracking.minutes', { minutes: claim.buffer_time ?? 0 })}
        />
        <SummaryItem heading={t('timetracking.overtime_hours')} content={formatDuration(secondsOf(claim.ot_hour))} />
        <SummaryItem heading={t('timetracking.overtime_claim_description')} content={claim.description} />
      </ScrollView>
      {claim.status === RequestStatus.pending ? <BottomButtonBar buttons={decisionButtons(decide)} /> : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  content: { padding: 20, gap: 16 },
  name: { fontSize: 18, fontWeight: '700' },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
