/*
 * Returns the text key of the first fault found in the entered leave, or null, so the order of the
 * checks decides which of several faults the user hears of.
 */
import type { TextKey } from '../../../texts/translator'
import { areTooLarge } from '../../../ui/attachments'
import type { LeavePolicy } from '../LeavePolicy'
import type { EnteredLeave } from './LeaveApplication'

/** What is missing or wrong in the form, if anything is. */
export function formFault(policy: LeavePolicy, form: EnteredLeave, isIncomplete: boolean): TextKey | null {
  const { days, description, attachments } = form
  // For an incomplete request this list is empty, so missing or odd times are no fault there.
  const halves = policy.required_time && !isIncomplete ? days.filter(({ time_type }) => time_type !== 0) : []
  if (policy.required_attachment && attachments.length === 0) return 'alert.leaves.attachment_required'
  if (!description && (policy.required_description || isIncomplete)) return 'alert.leaves.description_required'
  if (areTooLarge(attachments)) return 'alert.leaves.file_size_limit'
  if (halves.some(({ start_time, end_time }) => !start_time || !end_time)) {
    return 'leaves.apply_leave.fields_not_populated'
  }
  // Two empty times are equal, too, so missing ones must be caught before.
  if (halves.some(({ start_time, end_time }) => start_time === end_time)) {
    return 'leaves.apply_leave.different_time_validation'
  }
  // Compared as text, which needs padded hours: "09:00" comes before "10:00", "9:00" doesn't.
  if (halves.some(({ start_time, end_time }) => start_time > end_time)) return 'leaves.apply_leave.end_before_start'
  return null
}
