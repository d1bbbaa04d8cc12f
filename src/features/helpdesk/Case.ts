import { casesActionExecute } from '../../actions/cases'
import type { Id } from '../../api/byValue'
import { day, id, list, type Read, record, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { t } from '../../texts/translator'
import { storedAttachment, storedAttachments } from '../../ui/StoredAttachment'

/** The server writes states in English, whatever the language of the screen. */
export const IN_REVIEW = 'In Review'
export const WITHDRAWN = 'Withdrawn'

const summary = {
  id,
  category_name: text,
  sub_category_name: text,
  status_display: text,
  /** By which users know it. */
  request_code: text,
}

/** What somebody has asked the helpdesk, as the list shows it. */
export const caseSummary = record({ ...summary, created_at: day })
export type CaseSummary = ValueOf<typeof caseSummary>

const caseThreadEntry = record({
  /** The name of who wrote it. */
  user_name: text,
  message: text,
  /** Also those whose address isn't known yet. */
  attachments: list(storedAttachment),
})

/** The newest comes first. Comments have no identifiers, but are only ever added: each is known by its place. */
export const caseThreads: Read<(ValueOf<typeof caseThreadEntry> & { id: number })[]> = (value) =>
  list(caseThreadEntry)(value).map((entry, index, { length }) => ({ ...entry, id: length - index }))
export type CaseThreadEntry = ValueOf<typeof caseThreads>[number]

const caseDetail = record({
  ...summary,
  case_type: text,
  location: text,
  description: text,
  attachments: storedAttachments,
  threads: caseThreads,
})
export type CaseDetail = ValueOf<typeof caseDetail>

export const fetchCases = (call: Call) =>
  call(casesActionExecute, 'get_case_list').then(as((data) => record({ cases: list(caseSummary) })(data).cases))

export async function fetchCase(call: Call, caseId: Id): Promise<Reply<CaseDetail>> {
  const reply = await call(casesActionExecute, 'get_case_show_case', { id: encodeURIComponent(caseId) }).then(
    as(record({ userCaseRequest: caseDetail })),
  )
  if (!reply.ok) return reply
  const data = reply.data.userCaseRequest
  return data.id ? { ...reply, data } : { ok: false, message: t('common.please_retry') }
}

/** `call(…).then(asCreated)`: the helpdesk confirms a new case or comment with 201. Anything else refuses it, also 200. */
export function asCreated(reply: Reply): Reply {
  const { body, message } = reply
  if (body?.status === 201) return { ok: true, data: body.data, body, message }
  return reply.ok ? { ok: false, body, message: body?.message || message || t('common.please_retry') } : reply
}
