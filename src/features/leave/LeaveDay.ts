import { day, oneOf, type Read, record, text, type ValueOf } from '../../api/readers'

/** 0 the full day, 1 the morning, 2 the afternoon. */
export const dayPart = oneOf(0, 1, 2)
export type DayPart = ValueOf<typeof dayPart>

/** "14:00", also from "14:00:00": the server says the one, and takes the other. */
const time: Read<string> = (value) => text(value).slice(0, 5)

/** A day of leave: as somebody enters it, as a draft keeps it, and as a request asks for it. */
export const leaveDay = record({
  date: day,
  time_type: dayPart,
  /** Where half days need them. */
  start_time: time,
  end_time: time,
})
export type LeaveDay = ValueOf<typeof leaveDay>

/** In days: a morning or an afternoon counts as 0.5. */
export const lengthOf = (days: { time_type: DayPart }[]): number =>
  days.reduce((total, { time_type }) => total + (time_type === 0 ? 1 : 0.5), 0)
