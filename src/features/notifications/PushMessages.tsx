import { useEffect, useEffectEvent, useRef } from 'react'

import { notificationActionExecute } from '../../actions/notification'
import { asItCame, record, text } from '../../api/readers'
import { recordsChanged } from '../../api/recordChanges'
import { rememberSession } from '../../api/session'
import { useCall } from '../../api/useCall'
import { briefly } from '../../platform/briefly'
import { isSignedIn, onStackChange, refresh } from '../../platform/navigation'
import { onReturn } from '../../platform/onReturn'
import { listenForPush } from '../../platform/push'
import { fetchInbox, fetchUnread, type NotificationItem } from './inbox'
import { openedNotification } from './openedNotification'
import { openInbox, openSceneOf, redirect } from './redirect'

/** What comes beside the text of a push message. On Android any page or application can make one up. */
const pushMessage = record({ url: text, info: asItCame })

/** Resolves as soon as somebody is signed in. */
function whenSignedIn(): Promise<void> {
  return new Promise((resolve) => {
    if (isSignedIn()) return resolve()
    const stop = onStackChange(() => {
      if (!isSignedIn()) return
      stop()
      resolve()
    })
  })
}

/** Looks after push messages for as long as the application runs. `onOpening` hears while it finds out what to open. */
export default function PushMessages({ onOpening }: { onOpening: (isOpening: boolean) => void }) {
  const { call } = useCall()
  const latest = useRef<unknown>(undefined)

  /** The message's notification, now marked as read. Nothing when the first page of the inbox has none, or doesn't come. */
  async function markRead(url: string): Promise<NotificationItem | undefined> {
    const inbox = await briefly(fetchInbox(call, 'page=1'))
    const item = inbox?.ok ? openedNotification(inbox.data, url) : undefined
    if (!item) return
    await briefly(call(notificationActionExecute, 'read_notification', { queryString: item.id }))
    void fetchUnread(call)
    return item
  }

  const receive = useEffectEvent((message: unknown) => {
    const { url, info } = pushMessage(message)
    if (isSignedIn()) void fetchUnread(call)
    // A question that is open there was about what has now changed. It goes, as when another scene opens.
    const scene = openSceneOf(url, info)
    if (scene) refresh({}, scene)
    recordsChanged('others')
  })

  const openMessage = useEffectEvent(async (message: unknown) => {
    latest.current = message
    const goesOn = rememberSession()
    await whenSignedIn()
    // Whoever has signed in by now may be somebody else.
    if (!goesOn()) return
    const { url } = pushMessage(message)
    onOpening(true)
    const item = url ? await markRead(url) : undefined
    onOpening(false)
    // Meanwhile the user may have had to sign in again, or have opened another message.
    await whenSignedIn()
    if (message !== latest.current || !goesOn()) return
    // What the message itself would open may be a stranger's.
    if (item) return redirect(item)
    openInbox()
    recordsChanged('others')
  })

  /** What comes while the application is in the background is shown by the phone, which tells nobody. */
  const catchUp = useEffectEvent(() => {
    if (!isSignedIn()) return
    void fetchUnread(call)
    recordsChanged('others')
  })

  useEffect(() => listenForPush({ onReceived: receive, onOpened: openMessage }), [])
  useEffect(() => onReturn(catchUp), [])

  return null
}
