import type { Dayjs } from 'dayjs'

import { now, today } from '../../clock'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import { refuse } from '../../routes'

/** The ways to answer a question, as the application knows them. */
export const AnswerType = { one: '1', several: '2', text: '3' }

export interface Question {
  id: number
  type: string
  question: string
  /** Stands before each chosen option. */
  label: string
  /** Those of a choice. */
  options: string[]
  /** Entries of earlier days have no answer to it. */
  askedSince?: string
}

/** A questionnaire that people answer day by day. */
export interface Checkin {
  id: number
  title: string
  isOpen: boolean
  asked: Person[]
  questions: Question[]
  /** The real server gives the days of some in a record, by their date. */
  isKeyed?: true
}

export interface Entry {
  id: number
  checkin: Checkin
  person: Person
  /** "YYYY-MM-DD" */
  day: string
  answers: Map<Question, string[]>
  changedAt: Dayjs
}

export interface StatusCheckin {
  checkins: Checkin[]
  /** The newest first. */
  entries: Entry[]
}

type Sent = Pick<Entry, 'checkin' | 'person' | 'answers'>

export function addEntry({ entries }: StatusCheckin, sent: Sent, changedAt = now()) {
  entries.unshift({ ...sent, id: nextId(entries), day: changedAt.format('YYYY-MM-DD'), changedAt })
}

/** People correct what they wrote today, and on the two days before. */
export const isEditable = ({ checkin, day }: Entry) =>
  checkin.isOpen && day >= now().subtract(2, 'days').format('YYYY-MM-DD')

export const hasAnsweredToday = ({ entries }: StatusCheckin, checkin: Checkin, person: Person) =>
  entries.some((entry) => entry.checkin === checkin && entry.person === person && entry.day === today())

const saysSomething = (html = '') => /<img\b/i.test(html) || html.replace(/<[^>]*>|&nbsp;|\s/g, '') !== ''

function isAnswer({ type, options }: Question, answer: unknown[]): answer is string[] {
  if (!answer.every((one) => typeof one === 'string')) return false
  if (type !== AnswerType.several && answer.length > 1) return false
  return type === AnswerType.text ? saysSomething(answer[0]) : answer.every((one) => options.includes(one))
}

/** The answer to each question comes as a list under its number. Texts are kept as they came, whatever they hold. */
export function readAnswers({ questions }: Checkin, body: Record<string, unknown>): Entry['answers'] {
  return new Map(
    questions.map((question) => {
      const answer = body[`${question.id}_answer`]
      if (!Array.isArray(answer) || answer.length === 0) throw refuse(`Please answer "${question.question}"`)
      if (!isAnswer(question, answer)) throw refuse(`This can't be an answer to "${question.question}"`)
      return [question, answer]
    }),
  )
}
