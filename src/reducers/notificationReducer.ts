import { fromData } from './replyFields'
import { slice } from './slice'

export const notificationReducer = slice(
  { notificationList: [] as unknown[], unread: 0 },
  {
    USER_GET_NOTIFICATION_LIST: {
      success: (action) => {
        const unread = fromData<number | undefined>(action, 'unread_notification_count')
        return { notificationList: fromData(action, 'lists'), ...(unread === undefined ? {} : { unread }) }
      },
    },
  },
)
