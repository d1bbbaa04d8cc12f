import { statusCheckinActionExecute } from '../../actions/statusCheckin'
import type { Flag, Id } from '../../api/byValue'
import { listFrom, recordsFrom, textFrom } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'

/** One questionnaire; the screens hand it to each other. */
export interface Checkin {
  checkinSettingId: Id
  checkinName: string
  /** How many people are asked. */
  totalPeople?: number | null
}

export interface StatusCheckinSetting {
  checking_setting_id: Id
  title: string
  total_people?: number | null
  status?: Flag
}

/** What somebody has posted on one day. */
export interface CheckinResponse {
  question_id: Id
  /** "YYYYMMDD" */
  day: string
  employee?: { name?: string; profile_picture?: string | null } | null
  allow_edit?: Flag
  answers: AnsweredQuestion[]
  updated_at: string
}

export interface AnsweredQuestion {
  title: string
  type?: Id
  answers?: { question?: string; answer?: string | null }[] | null
}

interface DateGroup {
  check_in_date: string
  details?: unknown
}

/**
 * The days of a page, the newest first. Where the server gives them by date in a record, JavaScript has turned them
 * round.
 */
function groupsFrom(data: unknown): DateGroup[] {
  if (Array.isArray(data)) return recordsFrom<DateGroup>(data, 'check_in_date')
  return recordsFrom<DateGroup>(Object.values(Object(data)), 'check_in_date').sort((one, other) =>
    other.check_in_date.localeCompare(one.check_in_date),
  )
}

/** A page of what everybody has posted. */
export async function fetchResponses(call: Call, id: Id, page: number): Promise<Reply<CheckinResponse[]>> {
  const reply = await call(statusCheckinActionExecute, 'get_checkinResponseList', {
    queryString: encodeURIComponent(id) + (page > 1 ? `?page=${page}` : ''),
  })
  if (!reply.ok) return reply
  const { data, next_page_url } = Object(Object(reply.data).checkedInsByDates)
  const responses = groupsFrom(data).flatMap(({ check_in_date, details }) =>
    recordsFrom<CheckinResponse>(details, 'updated_at').map((response) => ({
      ...response,
      day: check_in_date,
      answers: recordsFrom<AnsweredQuestion>(response.answers, 'title'),
    })),
  )
  const pagination = { has_more: next_page_url ? 1 : 0 } as const
  // Its message says nothing of the list.
  return { ...reply, data: responses, body: { ...reply.body, message: '', pagination } }
}

/** The texts of an answer, without the options that weren't chosen. */
export const answersOf = ({ answers }: AnsweredQuestion) =>
  listFrom<{ question?: string; answer?: string | null }>(answers).filter(({ answer }) => textFrom(answer))
