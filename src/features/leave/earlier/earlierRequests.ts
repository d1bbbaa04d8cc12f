import { open } from '../../../platform/navigation'
import type { RequestFeature } from '../../../requests/RequestFeature'
import { t } from '../../../texts/translator'
import { type LeaveRequestItem, leaveRequests } from '../requests/leaveRequests'

/** The lists of leave that lead to the earlier summary. */
export const earlierLeaveRequests: typeof leaveRequests = {
  ...leaveRequests,
  open: (item, leave_request_type) =>
    open('SummaryContainer', { leaveRequestID: leaveRequests.idOf(item) ?? '', leave_request_type }),
}

/** Those of withdrawn leave say how long ago that was. */
export const withdrawnLeave: RequestFeature<'leaves', LeaveRequestItem, 'post_leaveBulkApprove'> = {
  ...earlierLeaveRequests,
  toRow: (item, context) => ({
    ...leaveRequests.toRow(item, context),
    timeStamp: item.withdrawn_at,
    timeText: t('status.withdrawn'),
  }),
}
