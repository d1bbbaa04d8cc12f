import { statusCheckinActionExecute } from '../../actions/statusCheckin'
import type { Id } from '../../api/byValue'
import { day, flag, id, list, number, type Read, record, type RecordOf, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'

/** One questionnaire; the screens hand it to each other. */
export const checkinFields = {
  checkinSettingId: id,
  checkinName: text,
  /** How many people are asked. */
  totalPeople: number,
}
export type Checkin = RecordOf<typeof checkinFields>

/** The server also lists the options that weren't chosen. */
const givenAnswers: Read<{ question: string; answer: string }[]> = (value) =>
  list(record({ question: text, answer: text }))(value).filter(({ answer }) => answer)

const answeredQuestion = record({ title: text, type: text, answers: givenAnswers })
export type AnsweredQuestion = ValueOf<typeof answeredQuestion>

/** What somebody has posted on one day. */
const checkinResponse = record({
  question_id: id,
  employee: record({ name: text, profile_picture: text }),
  allow_edit: flag,
  answers: list(answeredQuestion),
  updated_at: text,
})
export interface CheckinResponse extends ValueOf<typeof checkinResponse> {
  day: string
}

/** "2026-12-19" for "20261219". */
const compactDay: Read<string> = (value) => day(text(value).replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3'))

const dateGroup = record({ check_in_date: compactDay, details: list(checkinResponse) })

/**
 * The days of a page, the newest first. Where the server gives them by date in a record, JavaScript has turned them
 * round.
 */
const dateGroups: Read<ValueOf<typeof dateGroup>[]> = (value) =>
  Array.isArray(value)
    ? list(dateGroup)(value)
    : list(dateGroup)(Object.values(record({})(value))).sort((one, other) =>
        other.check_in_date.localeCompare(one.check_in_date),
      )

const responsePage = record({ checkedInsByDates: record({ data: dateGroups, next_page_url: text }) })

/** A page of what everybody has posted. */
export async function fetchResponses(call: Call, id: Id, page: number): Promise<Reply<CheckinResponse[]>> {
  const reply = await call(statusCheckinActionExecute, 'get_checkinResponseList', {
    queryString: encodeURIComponent(id) + (page > 1 ? `?page=${page}` : ''),
  }).then(as(responsePage))
  if (!reply.ok) return reply
  const { data, next_page_url } = reply.data.checkedInsByDates
  const responses = data.flatMap(({ check_in_date, details }) =>
    details.map((response) => ({ ...response, day: check_in_date })),
  )
  const pagination = { has_more: next_page_url ? 1 : 0 } as const
  // Its message says nothing of the list.
  return { ...reply, data: responses, body: { ...reply.body, message: '', pagination } }
}
