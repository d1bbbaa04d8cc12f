import { notificationActionExecute } from '../../actions/notification'
import type { Id } from '../../api/byValue'
import { asRecord } from '../../api/replyShapes'
import type { Reply, useCall } from '../../api/useCall'
import { setBadge } from '../../platform/push'

export interface NotificationItem {
  id: Id
  title: string
  message: string
  created_at: string
  is_read: boolean | number
  /** The key of the module that it belongs to. */
  module: string
  /** What opens when it is tapped. */
  link?: string
  /** The same link, and what some links need besides. */
  params?: { link?: string; [field: string]: unknown }
}

interface Page {
  lists: NotificationItem[]
  unread_notification_count?: number
}

type Call = ReturnType<typeof useCall>['call']

/** A page of the inbox. The number at the application's icon follows every answer. */
export async function fetchInbox(call: Call, queryString: string): Promise<Reply<NotificationItem[]>> {
  const reply = await call(notificationActionExecute, 'get_userNotificationList', { queryString }).then(
    asRecord<Page>({ lists: [] }),
  )
  if (!reply.ok) return reply
  const { lists, unread_notification_count } = reply.data
  if (unread_notification_count !== undefined) void setBadge(unread_notification_count)
  return { ...reply, data: lists }
}

/** A page beyond the end brings the number of unread notifications alone. */
export const fetchUnread = (call: Call) => fetchInbox(call, 'page=100')
