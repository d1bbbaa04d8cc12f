import type { BegunRequest } from '../../../requests/BegunRequest'
import type { RequestListContext } from '../../../requests/RequestListContext'
import type { PickedAttachment } from '../../../ui/attachments'
import type { IncompleteLeave } from '../IncompleteLeave'
import type { LeaveDay } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'
import type { Years } from './leaveCalendar'

/** What a user has entered: it wanders between the calendar and the form, and comes from a draft or an earlier request. */
export interface EnteredLeave {
  days: LeaveDay[]
  description: string
  attachments: PickedAttachment[]
  /** Some of it is not kept anywhere else. */
  isChanged?: boolean
}

/** An application on its way from the choice of a policy over the calendar to the form. */
export interface LeaveApplication {
  selected_leave_type: LeavePolicy
  leave_request_type: RequestListContext<'leaves'>
  incomplete?: IncompleteLeave
  /** With it the calendar marks its days and opens the form by itself. Those between the first and the last may be missing. */
  entered?: EnteredLeave
  begun?: BegunRequest
  /** What of the employee's days is known already. */
  years?: Years
}

export interface LeaveFormProps extends LeaveApplication {
  entered: EnteredLeave
  isEarlier?: boolean
  /**
   * Runs when the user goes back to the calendar, with what was entered and whether some of its days are gone by now.
   * Without it there is no calendar below.
   */
  onBack?: (entered: EnteredLeave, hasLostDays: boolean) => void
}
