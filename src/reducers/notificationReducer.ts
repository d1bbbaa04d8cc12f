/*
 * Keeps the notifications and how many are unread.
 */
import { number } from '../api/readers'
import { fromData } from './replyFields'
import { slice } from './slice'

export const notificationReducer = slice(
  { notificationList: [] as unknown, unread: 0 },
  {
    USER_GET_NOTIFICATION_LIST: {
      success: (action) => {
        // Without a readable count the field is left out, so the earlier count stays; 0 does
        // replace it.
        const unread = number(fromData(action, 'unread_notification_count'))
        return { notificationList: fromData(action, 'lists'), ...(unread === undefined ? {} : { unread }) }
      },
    },
  },
)
