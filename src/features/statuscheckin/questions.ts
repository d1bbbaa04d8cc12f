import type { Id } from '../../api/byValue'
import { id, list, type Read, record, text, type ValueOf } from '../../api/readers'
import { readMarkup, readPlainText } from '../../ui/readMarkup'
import type { CheckinResponse } from './Checkin'

export const AnswerType = { one: '1', several: '2', text: '3' }

/** Each option is a list that begins with its text. */
const options: Read<string[]> = (value) => list((option) => text([option].flat()[0]))(value).filter(Boolean)

export const checkinQuestion = record({
  checkin_detail_id: id,
  order: text,
  question: text,
  answer_type: text,
  options,
  /** What the entry says already that is being changed. */
  value: list(text),
})
export type CheckinQuestion = ValueOf<typeof checkinQuestion>

/** The answers by the numbers of their questions. */
export type Answers = ReadonlyMap<Id, string[]>

/** What was chosen under a name that the company has changed meanwhile has to be chosen again. */
export const answersFrom = (questions: CheckinQuestion[]): Answers =>
  new Map(
    questions.map(({ checkin_detail_id, answer_type, options, value }) => [
      checkin_detail_id,
      value.filter((answer) => answer_type === AnswerType.text || options.includes(answer)),
    ]),
  )

/** The answer to a question after a tap on one of its options; a chosen one is given up only where several may be. */
export function choose({ answer_type }: CheckinQuestion, chosen: string[], option: string): string[] {
  if (answer_type === AnswerType.one) return [option]
  return chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option]
}

/** Tags without a text or a picture say nothing. */
const isAnswered = ({ answer_type }: CheckinQuestion, answer: string[] = []): boolean =>
  answer_type === AnswerType.text ? readMarkup(answer[0] ?? '').length > 0 : answer.length > 0

export const areAnswered = (questions: CheckinQuestion[], answers: Answers): boolean =>
  questions.every((question) => isAnswered(question, answers.get(question.checkin_detail_id)))

/** What the server is sent of the answers. */
export const answerFields = (questions: CheckinQuestion[], answers: Answers): object =>
  Object.fromEntries(questions.map(({ checkin_detail_id: id }) => [`${id}_answer`, answers.get(id) ?? []]))

const wordsOf = (answer: string[]): string => answer.map(readPlainText).sort().join('\n')

/** Whether an entry holds these answers, however the server has written them down. */
export const saysTheSame = (entry: CheckinResponse, questions: CheckinQuestion[], answers: Answers): boolean =>
  questions.every(({ checkin_detail_id, question }) => {
    const words = wordsOf(answers.get(checkin_detail_id) ?? [])
    return entry.answers.some(
      ({ title, answers }) => title === question && wordsOf(answers.map(({ answer }) => answer)) === words,
    )
  })
