import { list } from '../../../api/readers'
import { lazily } from '../../../ui/lazily'
import type { LeaveApplication, LeaveFormProps } from '../apply/LeaveApplication'
import { rangeOf } from '../apply/nextRange'
import { leaveDay } from '../LeaveDay'
import EarlierLeaveCalendar from './EarlierLeaveCalendar'

const LeaveApplicationForm = lazily(() => import('../apply/LeaveApplicationForm'))

/** What it is opened with by who doesn't come from the calendar. */
interface SelectedDates extends LeaveApplication {
  selected_dates?: unknown
}

/** The earlier form of a leave, on which the parts of its days stay as they come. */
export default function EarlierLeaveForm(application: LeaveFormProps | SelectedDates) {
  if ('years' in application) return <LeaveApplicationForm {...application} isEarlier />
  const { selected_dates, ...opened } = application
  // Days that the leave takes, too, may be left out. The calendar finds them, and opens the form by itself.
  const days = list(leaveDay)(selected_dates)
  return <EarlierLeaveCalendar {...opened} entered={{ days, description: '', attachments: [] }} range={rangeOf(days)} />
}
