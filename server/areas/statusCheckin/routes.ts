/*
 * Serves the check-in calls: listing them, reading entries by day, answering, and changing an
 * answer. The finders narrow the company's state to what the caller may reach, and they throw a
 * refusal that ends the route, so the code after them can rely on the result. New and changed
 * answers both pass through readAnswers before the state is touched.
 */
import { now } from '../../clock'
import { type Call, ok, refuse, type Routes } from '../../routes'
import { addEntry, type Checkin, type Entry, hasAnsweredToday, isEditable, readAnswers } from './checkins'
import { answeredQuestions, checkinRecord, pageOfDays, questionRecord } from './records'

const checkinsFor = ({ company, person }: Call) =>
  company.statusCheckin.checkins.filter(({ asked }) => asked.includes(person))

/**
 * A check-in that doesn't ask the caller gets the same 404 as an unknown id. Text that is no
 * number becomes NaN, which equals no id.
 */
function findCheckin(call: Call, id: unknown): Checkin {
  const found = checkinsFor(call).find((checkin) => checkin.id === Number(id))
  if (!found) throw refuse('This check-in does not exist.', 404)
  return found
}

/** An entry of one's own that may still be changed. */
function findEditable({ company, person, query }: Call): Entry {
  // Despite its name, question_id is the id of an entry, as entryRecord sends it.
  const id = Number(query.get('question_id'))
  const found = company.statusCheckin.entries.find((entry) => entry.id === id && entry.person === person)
  if (!found) throw refuse('You have no such entry.', 404)
  if (!isEditable(found)) throw refuse('This entry can no longer be changed.')
  return found
}

export const statusCheckin: Routes = {
  'GET v1/status-checkin/checkins': (call) => ok(checkinsFor(call).map(checkinRecord)),
  'GET v1/status-checkin/checkins/:id': (call) => {
    const { company, person, params, query } = call
    const checkin = findCheckin(call, params.id)
    const entries = company.statusCheckin.entries.filter((entry) => entry.checkin === checkin)
    // A missing page, a word or 0 falls back to 1, and a negative number is raised to 1, since
    // pageOfDays counts from 1.
    const page = Math.max(1, Number(query.get('page')) || 1)
    return ok({ checkedInsByDates: pageOfDays(checkin, entries, person, page) })
  },

  'GET v1/status-checkin/get-checkin-details': (call) =>
    ok(findCheckin(call, call.query.get('setting_id')).questions.map(questionRecord)),
  'POST v1/status-checkin/checkins': (call) => {
    const { company, person, query, body } = call
    const checkin = findCheckin(call, query.get('setting_id'))
    if (!checkin.isOpen) return refuse('This check-in is closed.')
    if (hasAnsweredToday(company.statusCheckin, checkin, person)) {
      return refuse('You have answered this check-in today. You can change your entry.')
    }
    // The answers are read before addEntry runs, so a refused body leaves no entry behind.
    addEntry(company.statusCheckin, { checkin, person, answers: readAnswers(checkin, body) })
    return ok()
  },

  'GET v1/status-checkin/get-checkin-answer': (call) => ok(answeredQuestions(findEditable(call))),
  'PUT v1/status-checkin/checkins/:id': (call) => {
    const entry = findEditable(call)
    // The entry and the check-in in the path must belong together, and the check-in must still ask
    // the caller.
    if (entry.checkin !== findCheckin(call, call.params.id)) return refuse('You have no such entry.', 404)
    // The day stays as it was, so a changed entry remains under the day on which it was made.
    Object.assign(entry, { answers: readAnswers(entry.checkin, call.body), changedAt: now() })
    return ok()
  },
}
