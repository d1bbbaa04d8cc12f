/**
 * Words the list of notifications, its empty state and what can be done with them. Marking as
 * read, marking as unread and deleting each have one text for a single notification and another
 * for the whole list, so a change of wording usually concerns two keys.
 */
export const notification = {
  'notification.title': ['Notifications', 'Pemberitahuan'],
  'notification.summary': ['Summary', 'Ringkasan'],
  'notification.no_notification': ["You're all caught up", 'Tiada pemberitahuan baharu'],
  'notification.notification_show': [
    'Notifications from Tavlo will appear here',
    'Pemberitahuan daripada Tavlo akan dipaparkan di sini',
  ],
  'notification.mark_read': ['Mark as read', 'Tandakan sebagai dibaca'],
  'notification.mark_unread': ['Mark as unread', 'Tandakan sebagai belum dibaca'],
  'notification.mark_all_read': ['Mark all as read', 'Tandakan semua sebagai dibaca'],
  'notification.mark_all_unread': ['Mark all as unread', 'Tandakan semua sebagai belum dibaca'],
  'notification.delete': ['Delete this notification', 'Padam pemberitahuan ini'],
  'notification.delete_all': ['Delete all notifications', 'Padam semua pemberitahuan'],
} as const
