import { notificationActionExecute } from '../../actions/notification'
import { flag, id, list, number, record, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { setBadge } from '../../platform/push'

export const notificationItem = record({
  id,
  title: text,
  message: text,
  created_at: text,
  is_read: flag,
  /** The key of the module that it belongs to. */
  module: text,
  /** What opens when it is tapped. */
  link: text,
  /** The same link, and what some links need besides. */
  params: record({ link: text }),
})
export type NotificationItem = ValueOf<typeof notificationItem>

const page = record({ lists: list(notificationItem), unread_notification_count: number })

/** A page of the inbox. The number at the application's icon follows every answer. */
export async function fetchInbox(call: Call, queryString: string): Promise<Reply<NotificationItem[]>> {
  const reply = await call(notificationActionExecute, 'get_userNotificationList', { queryString }).then(as(page))
  if (!reply.ok) return reply
  const { lists, unread_notification_count } = reply.data
  if (unread_notification_count !== undefined) void setBadge(unread_notification_count)
  return { ...reply, data: lists }
}

/** A page beyond the end brings the number of unread notifications alone. */
export const fetchUnread = (call: Call) => fetchInbox(call, 'page=100')
