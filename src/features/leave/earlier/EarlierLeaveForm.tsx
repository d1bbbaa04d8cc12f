import { list } from '../../../api/readers'
import { lazily } from '../../../ui/lazily'
import type { LeaveFormProps } from '../apply/LeaveApplication'
import { enteredDay } from '../EnteredDay'
import EarlierLeaveCalendar from './EarlierLeaveCalendar'

const LeaveApplicationForm = lazily(() => import('../apply/LeaveApplicationForm'))

/** The earlier form of a leave, on which the parts of its days stay as they come. */
export default function EarlierLeaveForm({ selected_dates, ...application }: LeaveFormProps) {
  const { entered, onLeave } = application
  // Whoever opens it without the calendar may leave out days that the leave takes, too. The calendar finds them, and
  // opens the form by itself.
  if (!onLeave) {
    const days = list(enteredDay)(selected_dates)
    return <EarlierLeaveCalendar {...application} entered={{ days, description: '', attachments: [] }} />
  }
  const partOf = (date: string) => entered?.days.find((day) => day.date === date)?.time_type
  return (
    <LeaveApplicationForm
      {...application}
      isEarlier
      selected_dates={selected_dates.map((day) => ({
        ...day,
        // Where only a part of a day is free, the calendar has chosen it.
        time_type: (day.disableModal ? undefined : partOf(day.date)) ?? day.time_type,
        disableModal: true,
      }))}
    />
  )
}
