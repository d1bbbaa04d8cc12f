import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { LeaveFormProps, TimeType } from '../apply/LeaveApplication'

const ApplyLeaveSummary = lazily(() => import('../apply/ApplyLeaveSummary'))

interface Props extends Partial<Omit<LeaveFormProps, 'selected_dates' | 'selected_leave_type'>> {
  selected_leave_type: LeaveFormProps['selected_leave_type'] & { request_type?: number }
  selected_dates: { date: string; time_type: TimeType; disableModal?: boolean }[]
}

/** The earlier form of a leave, on which the parts of its days stay as they come. */
export default function LeaveSummaryContainer({ selected_dates, leave_request_type, ...application }: Props) {
  const { selected_leave_type: policy, entered } = application
  const partOf = (date: string) => entered?.days.find((day) => day.date === date)?.time_type
  return (
    <ApplyLeaveSummary
      {...application}
      leave_request_type={leave_request_type ?? requestContext('leaves', 'my_requests')}
      selected_leave_type={policy.request_type === 3 ? { ...policy, is_replacement_policy: 1 } : policy}
      selected_dates={selected_dates.map((day) => ({
        ...day,
        // Where only a part of a day is free, the calendar has chosen it.
        time_type: (day.disableModal ? undefined : partOf(day.date)) ?? day.time_type,
        disableModal: true,
      }))}
    />
  )
}
