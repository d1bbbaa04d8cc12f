import { useEffect, useEffectEvent, useRef } from 'react'
import { useStore } from 'react-redux'

import { notificationActionExecute } from '../../actions/notification'
import { recordsChanged } from '../../api/recordChanges'
import { rememberSession } from '../../api/session'
import { useCall } from '../../api/useCall'
import { briefly } from '../../platform/briefly'
import { refresh, stack, whenOpen } from '../../platform/navigation'
import { onReturn } from '../../platform/onReturn'
import { listenForPush, type PushMessage } from '../../platform/push'
import type { RootState } from '../../reducers/rootReducer'
import { fetchInbox, fetchUnread } from './inbox'
import { openedNotification } from './openedNotification'
import { openInbox, openSceneOf, redirect } from './redirect'

/** Looks after push messages for as long as the application runs. `onOpening` hears while it finds out what to open. */
export default function PushMessages({ onOpening }: { onOpening: (isOpening: boolean) => void }) {
  const { call } = useCall()
  const { getState } = useStore<RootState>()
  const latest = useRef<PushMessage>(undefined)

  /** Marks the message's notification as read. False when the inbox has none on its first page. */
  async function markRead(url: string): Promise<boolean> {
    const inbox = await fetchInbox(call, 'page=1')
    // Without an answer the message's own link is as good.
    if (!inbox.ok) return true
    const item = openedNotification(inbox.data, url)
    if (!item) return false
    await call(notificationActionExecute, 'read_notification', { queryString: item.id })
    void fetchUnread(call)
    return true
  }

  const receive = useEffectEvent((message: PushMessage) => {
    if (stack().includes('navigationBar')) void fetchUnread(call)
    // A question that is open there was about what has now changed. It goes, as when another scene opens.
    const scene = openSceneOf(message)
    if (scene) refresh({}, scene)
    recordsChanged('others')
  })

  const openMessage = useEffectEvent(async (message: PushMessage) => {
    latest.current = message
    const goesOn = rememberSession()
    await whenOpen('navigationBar')
    // Whoever has signed in by now may be somebody else.
    if (!goesOn()) return
    const url = message.data?.url
    onOpening(true)
    const isKnown = !url || (await briefly(markRead(url))) !== false
    onOpening(false)
    // Meanwhile the user may have had to sign in again, or have opened another message.
    await whenOpen('navigationBar')
    if (message !== latest.current || !goesOn()) return
    if (isKnown) return redirect(message)
    openInbox()
    recordsChanged()
  })

  /** What comes while the application is in the background is shown by the phone, which tells nobody. */
  const catchUp = useEffectEvent(async () => {
    if (!stack().includes('navigationBar')) return
    const countUnread = () => getState().notificationReducer.unread
    const before = countUnread()
    await fetchUnread(call)
    if (countUnread() !== before) recordsChanged('others')
  })

  useEffect(() => listenForPush({ onReceived: receive, onOpened: openMessage }), [])
  useEffect(() => onReturn(catchUp), [])

  return null
}
