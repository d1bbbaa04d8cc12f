/*
 * Takes a leave application from the raw list of days to a stored request. The days are read
 * first, then checked against the policy, which leaves only those that count, and addRequest
 * finally draws these from the balances. Refusals are thrown at each stage, and nothing is stored
 * before the last.
 */
import dayjs from 'dayjs'

import { startApproval } from '../../requests/approvals'
import { isDay, now, today, writeDay } from '../../clock'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import { refuse, text } from '../../routes'
import type { Upload } from '../../uploads'
import { drawDays } from './balances'
import { countDays, refuseTaken } from './countDays'
import type { Policy } from './policies'
import {
  daysText,
  type IncompleteLeave,
  type Leave,
  type LeaveDay,
  lengthOf,
  type LeaveRequest,
  type Part,
  yearOf,
} from './requests'

const NO_TIMES = 'Please say from when until when you are away.'
/**
 * An empty time passes, since only some policies ask for times.
 */
const isTime = (time: string) => !time || /^\d\d:\d\d$/.test(time)

const byDate = (one: LeaveDay, other: LeaveDay) => one.date.localeCompare(other.date)

/** The application lists every date from the first to the last. Those that it only passes over have a `leave_type`. */
export function readDays(details: unknown, isPassedOver = false): LeaveDay[] {
  const listed = (Array.isArray(details) ? details : []).filter((day) => Boolean(day?.leave_type) === isPassedOver)
  const days = listed.map((day) => ({
    date: text(day?.date),
    part: Number(day?.time_type) as Part,
    start: text(day?.start_time),
    end: text(day?.end_time),
  }))
  if (!days.every(({ date, part }) => isDay(date) && [0, 1, 2].includes(part))) {
    throw refuse('Please choose the days of your leave.')
  }
  if (!days.every(({ start, end }) => isTime(start) && isTime(end))) throw refuse(NO_TIMES)
  // A date that is listed twice counts once, and the later entry wins. countDays compares with
  // stored requests only and would count both.
  return [...new Map(days.map((day) => [day.date, day])).values()]
}

export interface Application {
  person: Person
  policy: Policy
  asked: LeaveDay[]
  /** They count like the others, unless they are taken. */
  passedOver: LeaveDay[]
  description: string
  uploads: Upload[]
  /** The day off that the application makes good. */
  incomplete?: IncompleteLeave
}

function firstDay({ rules, notice }: Policy): string {
  if (rules.emergency_leave) return now().startOf('year').format('YYYY-MM-DD')
  return notice
    ? dayjs(today()).add(notice, 'days').format('YYYY-MM-DD')
    : now().subtract(1, 'year').startOf('year').format('YYYY-MM-DD')
}

/** The days that count. Refuses what the policy doesn't allow. */
export function checkApplication(leave: Leave, application: Application): LeaveDay[] {
  const { person, policy, asked, passedOver, description, uploads, incomplete } = application
  const { rules, name } = policy
  // This has to come before countDays, which drops or shrinks a taken whole day without a word.
  refuseTaken(leave, person, asked)
  const days = countDays(leave, person, policy, [...asked, ...passedOver]).sort(byDate)
  const [first] = days
  if (!first) throw refuse('None of these days can be taken: they are days off, holidays, or taken already.')
  // addRequest charges the whole request to a single year.
  if (days.some(({ date }) => date.slice(0, 4) !== first.date.slice(0, 4))) {
    throw refuse('Please send a request of its own for each year.')
  }
  // A day off that is made good is exempt, whatever its date.
  if (!incomplete && first.date < firstDay(policy)) {
    throw refuse(`${name} can be taken from ${writeDay(firstDay(policy))} on.`)
  }
  // Entries are counted here, not their length: two whole days and an afternoon meet a rule of 3,
  // though they last 2.5 days.
  if (rules.consecutive_days && days.length !== rules.consecutive_days) {
    throw refuse(`${name} is always ${daysText(rules.consecutive_days)} in a row.`)
  }
  if (rules.leave_count && lengthOf(days) > rules.leave_count) {
    throw refuse(`One request for ${name} may have at most ${daysText(rules.leave_count)}.`)
  }
  if (rules.required_attachment && uploads.length === 0) throw refuse(`${name} needs an attachment.`)
  if ((rules.required_description || incomplete) && !description.trim()) throw refuse(`${name} needs a description.`)
  // Both times are HH:MM by now, so comparing them as text gives their order. 09:00 to 09:00 is
  // refused too.
  if (rules.required_time && days.some(({ part, start, end }) => part !== 0 && (!start || !end || start >= end))) {
    throw refuse(NO_TIMES)
  }
  return days
}

export function addRequest(
  leave: Leave,
  sent: Omit<LeaveRequest, 'id' | 'status' | 'approvals' | 'shares'>,
): LeaveRequest {
  // The shares are drawn before the request is stored. If the balance is too small drawDays throws
  // and nothing is left behind, and the request can't count against itself.
  const request = {
    ...sent,
    id: nextId(leave.requests),
    ...startApproval(sent.person, sent.submittedAt),
    shares: drawDays(leave, sent.person, sent.policy, yearOf(sent.days), lengthOf(sent.days)),
  }
  leave.requests.push(request)
  return request
}
