import { now } from '../../clock'
import type { Company } from '../../company'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import type { PushMessage } from '../../push'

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
