import { now } from '../clock'
import type { Company } from '../company'
import { nextId } from '../nextId'
import type { Person } from '../people'
import type { PushMessage } from '../push'
import { type Call, ok, pageOf, refuse, type Routes } from '../routes'
import { newsFor } from '../sampleNews'

export interface News {
  /** The key of the module whose picture stands beside it. */
  module: string
  title: string
  message: string
  /** What opens when it is tapped, such as "leave/1/12": word, kind (1 own, 2 withdrawn, 3 team) and record. */
  link: string
  /** What some links need besides. */
  info?: object
}

export interface Notice extends News {
  id: number
  person: Person
  createdAt: string
  isRead: boolean
}

export const messageOf = ({ title, message, link, info }: News): PushMessage => ({
  notification: { title, body: message },
  data: link ? { url: `tavloapp://${link}`, info: JSON.stringify(info ?? {}) } : {},
})

/**
 * Tells somebody that something happened: in the inbox, and on the devices that are registered for push messages.
 * Yields the number of devices that it reached. With `tapped` the user opens the application by it.
 */
export function notify({ inbox, push }: Company, person: Person, news: News, tapped = false): number {
  const id = nextId(inbox)
  inbox.unshift({ ...news, id, person, createdAt: now().format(), isRead: false })
  const reached = person.devices.map(({ pushToken = '' }) => push.send(pushToken, { ...messageOf(news), tapped }))
  return reached.reduce((total, count) => total + count, 0)
}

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
    const lists = rows.map(({ id, title, message, createdAt, isRead, module, link, info }) => ({
      id,
      title,
      message,
      created_at: createdAt,
      is_read: isRead,
      module,
      link: `tavloapp://${link}`,
      params: { ...info, link: `tavloapp://${link}` },
    }))
    return ok({ lists, unread_notification_count: notices.filter(({ isRead }) => !isRead).length }, paging)
  },
  'POST v1/inbox-notification/view/:id': mark(true),
  'POST v1/inbox-notification/unread/:id': mark(false),
  'POST v1/inbox-notification/markallasread': markAll(true),
  'POST v1/inbox-notification/markallasunread': markAll(false),
  'POST v1/inbox-notification/delete/:id': (call) => {
    const notice = ofPerson(call).find(({ id }) => id === Number(call.params.id))
    if (!notice) return refuse('This notification no longer exists.', 404)
    call.company.inbox.splice(call.company.inbox.indexOf(notice), 1)
    return ok()
  },
  'POST v1/inbox-notification/deleteall': ({ company, person }) => {
    company.inbox = company.inbox.filter((notice) => notice.person !== person)
    return ok()
  },
}

/** The newest is minutes old, the oldest months. */
export const createInbox = (people: Person[]): Notice[] =>
  people
    .flatMap((person) =>
      newsFor(person).map((news, index) => ({
        ...news,
        person,
        createdAt: now()
          .subtract(12 + 20 * index ** 2, 'minutes')
          .format(),
        isRead: index > 4 && index % 9 > 0,
      })),
    )
    .map((notice, index) => ({ id: index + 1, ...notice }))
