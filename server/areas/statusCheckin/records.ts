/*
 * Shapes check-ins, questions and entries into the records that the routes reply with, and changes
 * none of them. pageOfDays groups entries by day and cuts out one page, entryRecord writes each
 * entry for the person reading, and answerItems lays out one answer. Answers are looked up by the
 * question object itself, so an entry must refer to the same question objects as its check-in.
 */
import type { Person } from '../../people'
import { AnswerType, type Checkin, type Entry, isEditable, type Question } from './checkins'

const DAYS_ON_PAGE = 7

export const checkinRecord = ({ id, title, asked, isOpen }: Checkin) => ({
  checking_setting_id: id,
  title,
  total_people: asked.length,
  status: isOpen ? 1 : 0,
})

export const questionRecord = ({ id, type, question, options }: Question, index: number) => ({
  checkin_detail_id: id,
  order: index + 1,
  question,
  answer_type: type,
  options: options.map((option) => [option]),
})

/** The questions with what an entry answers to them. */
export const answeredQuestions = ({ checkin, answers }: Entry) =>
  checkin.questions.map((question, index) => ({
    ...questionRecord(question, index),
    value: answers.get(question) ?? [],
  }))

/** A choice comes with all its options; those that weren't chosen are null. */
function answerItems({ type, label, options }: Question, answer: string[] | undefined) {
  // A question without a stored answer, such as one added after the entry was made, gives an empty
  // list, not a row of nulls.
  if (!answer) return []
  // The order of the options wins over the order of the answer: Plant and Office out of four
  // options become Office, Plant, null, null.
  const texts = type === AnswerType.text ? answer : options.map((one) => (answer.includes(one) ? one : null))
  return texts.map((text) => ({ question: label, answer: text }))
}

const entryRecord = (entry: Entry, reader: Person) => ({
  question_id: entry.id,
  employee: { name: entry.person.name, profile_picture: entry.person.picture ?? '' },
  allow_edit: entry.person === reader && isEditable(entry),
  answers: entry.checkin.questions.map((question) => ({
    title: question.question,
    type: question.type,
    answers: answerItems(question, entry.answers.get(question)),
  })),
  updated_at: entry.changedAt.format('D MMM, h:mm a'),
})

/** A page of the days on which somebody answered, the newest first, as one of the people asked sees them. */
export function pageOfDays(checkin: Checkin, entries: Entry[], reader: Person, page: number) {
  // The set keeps the order of first appearance and nothing sorts here, so the entries must come
  // in with the newest first.
  const days = [...new Set(entries.map(({ day }) => day))]
  // With 20 days, page 3 ends at 21 and holds the last six; 21 is not below 20, so no next page is
  // named. The page must be 1 or more.
  const end = page * DAYS_ON_PAGE
  const groups = days.slice(end - DAYS_ON_PAGE, end).map((day) => ({
    check_in_date: day.replaceAll('-', ''),
    details: entries.filter((entry) => entry.day === day).map((entry) => entryRecord(entry, reader)),
  }))
  return {
    data: checkin.isKeyed ? Object.fromEntries(groups.map((group) => [group.check_in_date, group])) : groups,
    next_page_url: end < days.length ? `/api/v1/status-checkin/checkins/${checkin.id}?page=${page + 1}` : null,
  }
}
