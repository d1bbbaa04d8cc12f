/*
 * Answers the inbox requests of the application: it lists notices page by page, marks them as read
 * or unread, and deletes them. One inbox holds the notices of the whole company, so handlers first
 * narrow it down to the caller, and the number of somebody else's notice gets the same 404 as one
 * that doesn't exist.
 */
import { writeTime } from '../../clock'
import { type Call, ok, pageOf, refuse, type Routes } from '../../routes'
import { inZone, zoneOf } from '../../zones'

const ofPerson = ({ company, person }: Call) => company.inbox.filter((notice) => notice.person === person)

const mark = (isRead: boolean) => (call: Call) => {
  const notice = ofPerson(call).find(({ id }) => id === Number(call.params.id))
  if (!notice) return refuse('This notification no longer exists.', 404)
  notice.isRead = isRead
  return ok()
}

const markAll = (isRead: boolean) => (call: Call) => {
  ofPerson(call).forEach((notice) => (notice.isRead = isRead))
  return ok()
}

export const inbox: Routes = {
  'GET v1/inbox-notification/notification-lists': (call) => {
    const notices = ofPerson(call)
    const { rows, paging } = pageOf(notices, call.query)
    const zone = zoneOf(call)
    const lists = rows.map(({ id, title, message, createdAt, isRead, module, link, info }) => {
      const address = link && `tavloapp://${link}`
      return {
        id,
        title,
        message,
        created_at: writeTime(inZone(Date.parse(createdAt), zone)),
        is_read: isRead ? 1 : 0,
        module,
        link: address,
        params: { ...info, link: address },
      }
    })
    // The count covers the caller's whole inbox and not just this page.
    return ok({ lists, unread_notification_count: notices.filter(({ isRead }) => !isRead).length }, paging)
  },
  'POST v1/inbox-notification/view/:id': mark(true),
  'POST v1/inbox-notification/unread/:id': mark(false),
  'POST v1/inbox-notification/markallasread': markAll(true),
  'POST v1/inbox-notification/markallasunread': markAll(false),
  'POST v1/inbox-notification/delete/:id': (call) => {
    const notice = ofPerson(call).find(({ id }) => id === Number(call.params.id))
    if (!notice) return refuse('This notification no longer exists.', 404)
    // The place is looked up in the company's inbox, because ofPerson yields a filtered copy in
    // which positions differ.
    call.company.inbox.splice(call.company.inbox.indexOf(notice), 1)
    return ok()
  },
  'POST v1/inbox-notification/deleteall': ({ company, person }) => {
    // What stays is everybody else's notices.
    company.inbox = company.inbox.filter((notice) => notice.person !== person)
    return ok()
  },
}
