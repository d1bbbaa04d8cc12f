/*
 * Keeps the orientation pages, which stand beside `data` in the reply.
 */
import { fromReply } from './replyFields'
import { slice } from './slice'

export const orientationReducer = slice(
  { orientationPages: [] as unknown },
  { ORIENTATION_GET_ORIENTATION_PAGES: { success: (action) => ({ orientationPages: fromReply(action, 'pages') }) } },
)
