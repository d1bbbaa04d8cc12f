/*
 * Answers requests for reports on leaves, expenses and working time. The checks form a chain:
 * requestTeamReport asks whether there is a team and goes on to requestReport, which checks the
 * format and goes on to promise, which checks the days and answers with a message. The time
 * tracker writes its days in another way, so its handler turns them round first and calls promise
 * directly. No step here makes or stores a report.
 */
import dayjs from 'dayjs'

import { isDay, today } from '../clock'
import { managersActedFor } from '../onBehalf'
import { type Call, ok, refuse, type Reply, type Routes, text } from '../routes'

/** A report about the team. */
const TEAM = 3

/** Reports are never downloaded: whoever asks for one gets it by e-mail. */
function promise({ person }: Call, start: string, end: string): Reply {
  // The days are compared as texts, which works because the year stands first and the day last.
  // The same day twice is a valid range.
  if (!isDay(start) || !isDay(end) || end < start) return refuse('Please choose the first and the last day.')
  return ok('REPORT_QUEUED', { message: `We will send the report to ${person.email} once it is ready.` })
}

function requestReport(call: Call, fields: Record<string, unknown>): Reply {
  if (!['excel', 'pdf'].includes(text(fields.type))) return refuse('Please choose a format.')
  return promise(call, text(fields.start_date), text(fields.end_date))
}

function requestTeamReport(call: Call): Reply {
  const { company, person, body } = call
  // Somebody has a team when at least one person names them as manager, or when they act for a
  // manager at the moment. Other kinds of report skip this question.
  const leads = company.people.some(({ manager }) => manager === person)
  if (Number(body.generate_for) === TEAM && !leads && managersActedFor(company, person).length === 0) {
    return refuse('You have no team.', 403)
  }
  return requestReport(call, body)
}

/** The day "05-Jan-2024" as "2024-01-05"; nothing when there is no such day. */
function readDay(written: string): string {
  // The last argument makes the reading strict, so "31-Feb-2024" is no day, rather than one in
  // March.
  const day = dayjs(written, 'DD-MMM-YYYY', true)
  return day.isValid() ? day.format('YYYY-MM-DD') : ''
}

export const reports: Routes = {
  'POST v1/users/leaves/process-reports': (call) =>
    Number(call.body.generate_for) === TEAM && ![1, 2, 3].includes(Number(call.body.leave_type))
      ? refuse('Please choose a type of report.')
      : requestTeamReport(call),
  'GET v1/users/expenses/user-expense-report-request': (call) => requestReport(call, Object.fromEntries(call.query)),
  'POST v1/users/expenses/process-reports': requestTeamReport,
  'POST v1/timetracker/download-report': (call) => {
    const { start, end, file_type, report_type, report_source } = call.body
    const last = readDay(text(end))
    if (file_type !== 'excel' || report_source !== 'timetracking') return refuse('This report does not exist.')
    if (!['summary', 'detailed'].includes(text(report_type))) return refuse('Please choose a type of report.')
    // Today is still allowed. The first day needs no such check, since promise refuses a range
    // that ends before it starts. A last day that could not be read passes here and is left to
    // promise.
    if (last > today()) return refuse('The report cannot reach into the future.')
    return promise(call, readDay(text(start)), last)
  },
}
