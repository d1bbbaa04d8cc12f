import { requestContext } from '../../../requests/RequestListContext'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import type { LeaveApplication } from '../apply/LeaveApplication'
import LeaveDaySelectionContainer from '../apply/LeaveDaySelectionContainer'
import { nextEnd } from '../apply/nextRange'
import type { LeavePolicy } from '../LeavePolicy'

interface Props extends Partial<LeaveApplication> {
  /** A request that is sent again says its days, too. */
  selected_leave_type: LeavePolicy & { startDate?: string; endDate?: string }
  isResubmitLeaves?: boolean
}

/** The earlier calendar, on which the first and the last day are tapped one after the other. */
export default function LeaveTypeContainer({ isResubmitLeaves, leave_request_type, entered, ...application }: Props) {
  const { startDate, endDate } = application.selected_leave_type
  const days = [startDate, endDate].flatMap((day) => {
    const date = convertApiDateTime(day, 'YYYY-MM-DD')
    return date ? [{ date, time_type: 0 as const }] : []
  })
  return (
    <LeaveDaySelectionContainer
      {...application}
      leave_request_type={leave_request_type ?? requestContext('leaves', 'my_requests')}
      entered={isResubmitLeaves && days.length > 0 ? { days, description: '', attachments: [] } : entered}
      chooseDay={nextEnd}
      form="LeaveSummaryContainer"
    />
  )
}
