import type { EnteredLeave } from './LeaveApplication'
import type { LeaveForm } from './LeaveForm'
import type { SelectedLeaveDay } from './pickDays'

/** The chosen days with what was entered before: a day that stays keeps its part and its times. */
export function initialForm(selected: SelectedLeaveDay[], entered?: EnteredLeave): LeaveForm {
  const before = entered?.days ?? []
  const days = selected.map((day) => {
    const same = before.find(({ date }) => date === day.date)
    const time_type = same && !day.disableModal ? same.time_type : day.time_type
    const times = same?.time_type === time_type ? same : undefined
    return { ...day, time_type, start_time: times?.start_time ?? '', end_time: times?.end_time ?? '' }
  })
  return { days, description: entered?.description ?? '', attachments: entered?.attachments ?? [] }
}
