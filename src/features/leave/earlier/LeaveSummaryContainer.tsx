import { requestContext } from '../../../requests/RequestListContext'
import ApplyLeaveSummary from '../apply/ApplyLeaveSummary'
import type { LeaveFormProps, TimeType } from '../apply/LeaveApplication'

interface Props extends Partial<Omit<LeaveFormProps, 'selected_dates' | 'selected_leave_type'>> {
  selected_leave_type: LeaveFormProps['selected_leave_type']
  selected_dates: { date: string; time_type: TimeType }[]
}

/** The earlier form of a leave, on which the parts of its days stay as they come. */
export default function LeaveSummaryContainer({ selected_dates, leave_request_type, ...application }: Props) {
  return (
    <ApplyLeaveSummary
      {...application}
      leave_request_type={leave_request_type ?? requestContext('leaves', 'my_requests')}
      selected_dates={selected_dates.map((day) => ({ ...day, disableModal: true }))}
    />
  )
}
