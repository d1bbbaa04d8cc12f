import { textFrom } from '../api/replyShapes'

/** "Aina (E17)", as far as the server tells. */
export const withDetail = (text: unknown, detail: unknown): string =>
  [textFrom(text), textFrom(detail) && `(${textFrom(detail)})`].filter(Boolean).join(' ')
