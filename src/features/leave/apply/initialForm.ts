import type { EnteredLeave } from './LeaveApplication'
import type { LeaveForm } from './LeaveForm'
import type { SelectedLeaveDay } from './pickDays'

/** The chosen days with what was entered before. The parts of the days return only if the leave is still as long. */
export function initialForm(selected: SelectedLeaveDay[], entered?: EnteredLeave): LeaveForm {
  const before = entered?.days ?? []
  const isSameLeave = before[0]?.date === selected[0]?.date && before.at(-1)?.date === selected.at(-1)?.date
  const days = selected.map((day) => {
    const same = isSameLeave ? before.find(({ date }) => date === day.date) : undefined
    const time_type = same && !day.disableModal ? same.time_type : day.time_type
    const times = same?.time_type === time_type ? same : undefined
    return { ...day, time_type, start_time: times?.start_time || null, end_time: times?.end_time || null }
  })
  return { days, description: entered?.description ?? '', attachments: entered?.attachments ?? [] }
}
