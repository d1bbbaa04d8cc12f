import type { RequestListContext } from '../../../requests/RequestListContext'
import type { BegunRequest } from '../../../requests/useDraft'
import type { PickedAttachment } from '../../../ui/attachments'
import type { IncompleteLeave } from '../IncompleteLeave'
import type { LeaveDay } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'
import type { Years } from './leaveCalendar'
import type { DayRange } from './nextRange'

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
  /** With it the calendar marks its days and opens the form by itself. */
  entered?: EnteredLeave
  /** Where only the first and the last day were entered, and the calendar finds those between. */
  range?: DayRange
  begun?: BegunRequest
  /** What of the employee's days is known already. */
  years?: Years
}

export interface LeaveFormProps extends LeaveApplication {
  entered: EnteredLeave
  isEarlier?: boolean
  /**
   * Called when the user goes back to the calendar: with what was entered, or without it when they give the application
   * up.
   */
  onLeave?: (entered?: EnteredLeave) => void
}
