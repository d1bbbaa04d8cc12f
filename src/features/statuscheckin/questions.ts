import { type Id, isSame } from '../../api/byValue'
import { listFrom, textFrom } from '../../api/replyShapes'
import { readMarkup, writePlain } from '../../ui/markup'
import { answersOf, type CheckinResponse } from './Checkin'

export interface CheckinQuestion {
  checkin_detail_id: Id
  order?: Id
  question: string
  answer_type: Id
  /** Each is a list that begins with its text. */
  options?: unknown
  /** What the entry says already that is being changed. */
  value?: unknown
}

export const AnswerType = { one: '1', several: '2', text: '3' }

export const isType = ({ answer_type }: CheckinQuestion, type: string): boolean => isSame(answer_type, type)

/** The answers by the numbers of their questions. */
export type Answers = ReadonlyMap<Id, string[]>

export const optionsOf = ({ options }: CheckinQuestion): string[] =>
  listFrom(options)
    .map((option) => textFrom(Array.isArray(option) ? option[0] : option))
    .filter(Boolean)

/** What was chosen under a name that the company has changed meanwhile has to be chosen again. */
export const answersFrom = (questions: CheckinQuestion[]): Answers =>
  new Map(
    questions.map((question) => [
      question.checkin_detail_id,
      listFrom(question.value)
        .map(textFrom)
        .filter((answer) => isType(question, AnswerType.text) || optionsOf(question).includes(answer)),
    ]),
  )

/** The answer to a question after a tap on one of its options; a chosen one is given up only where several may be. */
export function choose(question: CheckinQuestion, chosen: string[], option: string): string[] {
  if (isType(question, AnswerType.one)) return [option]
  return chosen.includes(option) ? chosen.filter((one) => one !== option) : [...chosen, option]
}

/** Tags without a text or a picture say nothing. */
const isAnswered = (question: CheckinQuestion, answer: string[] = []): boolean =>
  isType(question, AnswerType.text) ? readMarkup(answer[0] ?? '').length > 0 : answer.length > 0

export const areAnswered = (questions: CheckinQuestion[], answers: Answers): boolean =>
  questions.every((question) => isAnswered(question, answers.get(question.checkin_detail_id)))

/** What the server is sent of the answers. */
export const answerFields = (questions: CheckinQuestion[], answers: Answers): object =>
  Object.fromEntries(questions.map(({ checkin_detail_id: id }) => [`${id}_answer`, answers.get(id) ?? []]))

const wordsOf = (answer: unknown[]): string =>
  answer
    .map((text) => writePlain(readMarkup(textFrom(text))))
    .sort()
    .join('\n')

/** Whether an entry holds these answers, however the server has written them down. */
export const saysTheSame = (entry: CheckinResponse, questions: CheckinQuestion[], answers: Answers): boolean =>
  questions.every(({ checkin_detail_id, question }) => {
    const words = wordsOf(answers.get(checkin_detail_id) ?? [])
    return entry.answers.some(
      (answered) => answered.title === question && wordsOf(answersOf(answered).map(({ answer }) => answer)) === words,
    )
  })
