/*
 * Lays a loaded leave request out as a column of items, for its owner and for an approver alike.
 * The presence of an approval tells the two apart: it adds the employee's name, and it leaves a
 * missing description blank where an owner reads that there is none. A cancellation takes over the
 * status and is added to the leave type. Nothing is fetched for the request here; opening the
 * route is left to the caller.
 */
import { AttachmentsItem } from '../../../requests/AttachmentsItem'
import { StatusItem } from '../../../requests/StatusItem'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { colors } from '../../../ui/colors'
import { generateStatus, RequestStatus } from '../../../ui/requestStatus'
import { SummaryItem } from '../../../ui/SummaryItem'
import { SummaryPair } from '../../../ui/SummaryPair'
import { useShowDocument } from '../../../ui/useShowDocument'
import { dayWord } from '../LeavePolicy'
import { durationOf, type LeaveSummary } from './LeaveRequest'
import { LeaveSummaryDayRows } from './LeaveSummaryDayRows'

/** A leave request, item by item. */
export function LeaveRequestDetails({ summary, onOpenRoute }: { summary: LeaveSummary; onOpenRoute: () => void }) {
  const { request, approval } = summary
  const showDocument = useShowDocument(request.attachments)
  const { details: days, cancellation, request_status } = request
  // The total that came with the request wins, even a total of 0; the length of the days is used
  // when there is none.
  const duration = durationOf(request)
  // Looks at the request itself, not at its cancellation: approved leave (1) whose cancellation
  // was rejected (-1) shows the rejected status without the alarm.
  const isOwnRejected = !approval && request_status === RequestStatus.rejected
  // Where half days are possible, or for replacement credit, a range could not tell which part of
  // a day is taken, so the days are listed singly. Otherwise the first and last entries give the
  // range, which relies on the days being in order of date.
  const isDayByDay = request.allow_half_day || request.request_type === 3

  return (
    <>
      <SummaryItem
        heading={t('leaves.type')}
        content={cancellation ? `${request.display_name} ${t('common.cancellation')}` : request.display_name}
        contentColor={colors.velmoraLinkBlue}
      />
      <StatusItem
        status={generateStatus(cancellation?.status ?? request_status)}
        isAlarming={isOwnRejected}
        onOpenRoute={onOpenRoute}
      />
      <SummaryItem heading={t('leaves.my_request.request_id')} content={request.request_code} />
      {approval ? (
        <SummaryItem heading={t('common.employee')} content={request.user.name || t('leaves.my_request.no_employee')} />
      ) : null}
      <SummaryPair>
        <SummaryItem heading={t('leaves.my_request.organisation')} content={request.user.organisation_name} />
        {request.company_name ? <SummaryItem heading={t('common.company')} content={request.company_name} /> : null}
      </SummaryPair>
      {isDayByDay ? (
        <SummaryItem heading={t('common.dates')}>
          <LeaveSummaryDayRows days={days} />
        </SummaryItem>
      ) : (
        <SummaryPair>
          <SummaryItem heading={t('common.start_date')} content={writeInWords(days[0]?.date)} />
          <SummaryItem heading={t('common.end_date')} content={writeInWords(days.at(-1)?.date)} />
        </SummaryPair>
      )}
      <SummaryItem heading={t('common.duration')} content={`${duration} ${dayWord(duration)}`} />
      <SummaryItem
        heading={t('common.description')}
        content={request.description || (approval ? '' : t('common.no_description'))}
      />
      <AttachmentsItem attachments={request.attachments} onOpenDocument={showDocument} />
    </>
  )
}
