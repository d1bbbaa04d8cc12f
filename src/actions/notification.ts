/*
 * Lists inbox notifications and marks them read, unread or deleted, singly or all at once.
 */
import { createController } from '../api/createController'

/**
 * For a single notification, `{{queryString}}` is the last piece of the path, not a query.
 * Deleting is a POST, too.
 */
export const notificationActionExecute = createController('v1/inbox-notification/', {
  get_userNotificationList: ['USER_GET_NOTIFICATION_LIST', 'GET notification-lists?{{queryString}}'],
  read_notification: ['USER_POST_READ_NOTIFICATION', 'POST view/{{queryString}}'],
  read_notification_all: ['USER_POST_READ_NOTIFICATION_ALL', 'POST markallasread'],
  unread_notification: ['USER_POST_UNREAD_NOTIFICATION', 'POST unread/{{queryString}}'],
  unread_notification_all: ['USER_POST_UNREAD_NOTIFICATION_ALL', 'POST markallasunread'],
  delete_notification: ['USER_POST_DELETE_NOTIFICATION', 'POST delete/{{queryString}}'],
  delete_notification_all: ['USER_POST_DELETE_NOTIFICATION_ALL', 'POST deleteall'],
})
