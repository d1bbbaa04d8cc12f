import type { RequestListContext } from '../../../requests/RequestListContext'
import type { PickedAttachment } from '../../../ui/attachments'
import type { EnteredDay } from '../EnteredDay'
import type { IncompleteLeave } from '../IncompleteLeave'
import type { LeavePolicy } from '../LeavePolicy'
import type { SelectedLeaveDay } from './pickDays'

/** What a user has entered before: in a draft, a request that is sent again, or on the way back to the calendar. */
export interface EnteredLeave {
  days: EnteredDay[]
  description: string
  attachments: PickedAttachment[]
}

/** An application on its way from the choice of a policy over the calendar to the form. */
export interface LeaveApplication {
  selected_leave_type: LeavePolicy
  leave_request_type: RequestListContext<'leaves'>
  incomplete?: IncompleteLeave
  /** With it the calendar marks its days and opens the form by itself. */
  entered?: EnteredLeave
  /** The draft that it comes from. */
  draftId?: number
}

export interface LeaveFormProps extends LeaveApplication {
  selected_dates: SelectedLeaveDay[]
  isEarlier?: boolean
  /** The form opens with changes that are not saved anywhere. */
  isChanged?: boolean
  /**
   * Called when the user leaves the form: with what was entered when they go back to choose other days, without it
   * when they give the application up.
   */
  onLeave?: (entered?: EnteredLeave) => void
}
