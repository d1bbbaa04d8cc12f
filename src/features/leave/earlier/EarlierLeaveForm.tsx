import { list } from '../../../api/readers'
import { lazily } from '../../../ui/lazily'
import type { LeaveApplication, LeaveFormProps } from '../apply/LeaveApplication'
import { leaveDay } from '../LeaveDay'
import EarlierLeaveCalendar from './EarlierLeaveCalendar'

const LeaveApplicationForm = lazily(() => import('../apply/LeaveApplicationForm'))

interface Props extends LeaveApplication, Pick<LeaveFormProps, 'onBack'> {
  /** What it is opened with by who doesn't come from the calendar. */
  selected_dates?: unknown
}

/** The earlier form of a leave, on which the parts of its days stay as they come. */
export default function EarlierLeaveForm({ selected_dates, ...application }: Props) {
  const { entered } = application
  if (entered) return <LeaveApplicationForm {...application} entered={entered} isEarlier />
  // Days that the leave takes, too, may be left out. The calendar finds them, and opens the form by itself.
  const days = list(leaveDay)(selected_dates)
  return <EarlierLeaveCalendar {...application} entered={{ days, description: '', attachments: [] }} />
}
