import { isText } from '../../../api/apiResponse'
import { text } from '../../../api/readers'
import type { Reply } from '../../../api/reply'
import { t } from '../../../texts/translator'

/** What the server sends as JSON text. A code holds text: of a record, its JSON text again. */
function decode(json: unknown): string | undefined {
  try {
    const content: unknown = JSON.parse(text(json))
    if (content === null) return undefined
    return typeof content === 'string' ? content : JSON.stringify(content)
  } catch {
    return undefined
  }
}

/** The reply of a call that brings the content of a QR code. Without one the call has failed. */
export function asCodeContent(reply: Reply): Reply<string> {
  if (!reply.ok) return reply
  const data = decode(reply.data)
  return isText(data) ? { ...reply, data } : { ok: false, message: t('common.please_retry') }
}
