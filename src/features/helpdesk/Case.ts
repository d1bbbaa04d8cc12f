import { casesActionExecute } from '../../actions/cases'
import type { Id } from '../../api/byValue'
import { recordFrom, recordsFrom, withTexts } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { t } from '../../texts/translator'
import type { StoredAttachment } from '../../ui/StoredAttachments'

/** The server writes states in English, whatever the language of the screen. */
export const IN_REVIEW = 'In Review'
export const WITHDRAWN = 'Withdrawn'

/** What somebody has asked the helpdesk, as the list shows it. */
export interface CaseSummary {
  id: Id
  /** "YYYY-MM-DD hh:mm:ss" */
  created_at: string
  category_name: string
  sub_category_name: string
  status_display: string
  /** By which users know it. */
  request_code: string
}

export interface CaseThreadEntry {
  /** The name of who wrote it. */
  user_name: string
  message: string
  attachments?: StoredAttachment[] | null
}

export interface CaseDetail extends CaseSummary {
  case_type?: string
  location?: string
  description?: string
  attachments: StoredAttachment[]
  /** The newest first. */
  threads: CaseThreadEntry[]
}

const SUMMARY_TEXTS = ['category_name', 'sub_category_name', 'status_display', 'request_code'] as const

/** The newest first. */
export const threadsFrom = (value: unknown) => recordsFrom<CaseThreadEntry>(value, 'user_name', 'message')

export async function fetchCases(call: Call): Promise<Reply<CaseSummary[]>> {
  const reply = await call(casesActionExecute, 'get_case_list')
  return reply.ok ? { ...reply, data: recordsFrom<CaseSummary>(Object(reply.data).cases, ...SUMMARY_TEXTS) } : reply
}

export async function fetchCase(call: Call, caseId: Id): Promise<Reply<CaseDetail>> {
  const reply = await call(casesActionExecute, 'get_case_show_case', { id: encodeURIComponent(caseId) })
  if (!reply.ok) return reply
  const record = recordFrom<CaseDetail>(Object(reply.data).userCaseRequest, { attachments: [], threads: [] })
  if (record.id === undefined) return { ok: false, message: t('common.please_retry') }
  const data = withTexts(record, ...SUMMARY_TEXTS, 'case_type', 'location', 'description')
  return { ...reply, data: { ...data, threads: threadsFrom(record.threads) } }
}

/** `call(…).then(asCreated)`: the helpdesk confirms a new case or comment with 201, and with nothing else. */
export const asCreated = ({ body, message }: Reply): Reply =>
  body?.status === 201 ? { ok: true, data: body.data, body, message } : { ok: false, body, message }
