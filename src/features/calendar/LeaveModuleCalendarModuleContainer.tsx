/*
 * Loads the leave of the team for the whole range of the calendar in one request and hands it on
 * as one flat list of entries. Turning the month therefore needs no further request, and no
 * handler for it is passed. Reload serves both the retry after a failure and the changes of
 * records that are reported from elsewhere.
 */
import { leaveActionExecute } from '../../actions/leave'
import { list, record, text } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { type ManagerDetails, managerQuery } from '../../requests/ManagerDetails'
import { RequestStatus } from '../../ui/requestStatus'
import { absence, type CalendarEntry, leaveEntry } from './CalendarEntry'
import { calendarRange } from './calendarRange'
import { EventCalendar } from './EventCalendar'
import { statusColor } from './EventRow'

const teamMember = record({ name: text, leave_requests: list(absence) })

/** A dot for what waits, then one for what is approved. */
const dotsOf = (entries: CalendarEntry[]) => [
  ...(entries.some(({ status }) => status !== RequestStatus.approved) ? [statusColor(RequestStatus.pending)] : []),
  ...(entries.some(({ status }) => status === RequestStatus.approved) ? [statusColor(RequestStatus.approved)] : []),
]

interface Props {
  manager_details?: ManagerDetails
}

/** Who of the team is on leave when, the user included. */
export default function LeaveModuleCalendarModuleContainer(props: Props) {
  const { manager_details } = props
  const { call } = useCall()
  const { data, isAwaited, failure, reload } = useLoad(() => {
    // Uses the same range as the grid, so each month that can be reached is covered: in 2024 it
    // asks for 2023-01-01 to 2025-12-31.
    const { earliest, latest } = calendarRange()
    // The server wants this name also where the user acts for nobody.
    const manager = managerQuery(manager_details, '') || 'pa_manager_employment_id='
    const queryString = `${manager}&include_own_request=1&start=${earliest}&end=${latest}`
    return call(leaveActionExecute, 'get_getLeaveRequest', { queryString }).then(as(list(teamMember)))
  })
  useRecordChanges(reload)

  // Each request becomes an entry under its member's name, so members with two and three requests
  // give five entries. Without data this stays undefined, which the calendar takes as not yet
  // loaded rather than as nobody on leave.
  const entries = data?.flatMap(({ name, leave_requests }) => leave_requests.map((leave) => leaveEntry(name, leave)))

  return (
    <EventCalendar
      kind="leave"
      entries={entries}
      dotsOf={dotsOf}
      manager={manager_details}
      busy={isAwaited}
      failure={failure}
      reload={reload}
    />
  )
}
