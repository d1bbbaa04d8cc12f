import type { NotificationItem } from './inbox'
import { piecesOf } from './redirect'

/** The item of the inbox that an opened push message stands for: one of the same record, best with the same link. */
export function openedNotification(items: NotificationItem[], url: string): NotificationItem | undefined {
  const { word, id } = piecesOf(url)
  const ofRecord = items.filter(({ link }) => {
    const other = piecesOf(link)
    return other.word === word && other.id === id
  })
  return ofRecord.find(({ link }) => link === url) ?? ofRecord[0]
}
