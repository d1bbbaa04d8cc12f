import type { NotificationItem } from './inbox'
import { piecesOf } from './redirect'

/** The newest item of the inbox that speaks of the same as an opened push message. */
export function openedNotification(items: NotificationItem[], url: string): NotificationItem | undefined {
  const opened = piecesOf(url)
  return items.find(({ link }) => {
    const { word, kind, id } = piecesOf(link)
    return word === opened.word && kind === opened.kind && id === opened.id
  })
}
