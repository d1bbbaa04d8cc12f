/*
 * Shows the inbox page by page and carries out what the user does with one notification or with
 * all. Menus and swipes go through act, which logs the event and reports the result; a tap on a
 * card goes through openItem, which follows the link. Both rely on send, which makes the call,
 * marks the rows concerned as pending and then changes the loaded items in place. ACTIONS ties
 * each action to its event, its text and its effect on an item.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { notificationActionExecute } from '../../actions/notification'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import { firebaseLogEvent } from '../../platform/analytics'
import { device } from '../../platform/device'
import { catchSecondTap } from '../../platform/taps'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { HeaderBar } from '../../ui/HeaderBar'
import { NotificationOptionsMenu } from '../../ui/NotificationOptionsMenu'
import { PagedList } from '../../ui/PagedList'
import { toast } from '../../ui/toast'
import { useScreenView } from '../../ui/useScreenView'
import { fetchInbox, fetchUnread, type NotificationItem } from './inbox'
import { NotificationCard } from './NotificationCard'
import { redirect, targetOf } from './redirect'
import { SwipeToDelete } from './SwipeToDelete'

/**
 * For each action: the event that is logged, the text after a success, and what changes in a notification; null
 * removes it.
 */
const ACTIONS = {
  read_notification: {
    event: 'click_mark_read_notification',
    success: 'Notification marked as read.',
    outcome: { is_read: true },
  },
  unread_notification: {
    event: 'click_mark_unread_notification',
    success: 'Notification marked as unread.',
    outcome: { is_read: false },
  },
  delete_notification: {
    event: 'click_delete_notification',
    success: 'Notification deleted.',
    outcome: null,
  },
  read_notification_all: {
    event: 'click_mark_all_as_read_notifications',
    success: 'All Notifications marked as read.',
    outcome: { is_read: true },
  },
  unread_notification_all: {
    event: 'click_mark_all_as_unread_notifications',
    success: 'All Notifications marked as unread.',
    outcome: { is_read: false },
  },
  delete_notification_all: {
    event: 'click_delete_all_notifications',
    success: 'All Notifications deleted.',
    outcome: null,
  },
} as const

/**
 * The keys are also what is sent to notificationActionExecute as the action's name, so renaming
 * one changes the request.
 */
type Action = keyof typeof ACTIONS

/** The inbox: a tab of the main screen, or a screen with a way back. */
export default function NotificationsContainer({ onBack }: { onBack?: () => void }) {
  const { call } = useCall()
  const unread = useAppSelector((state) => state.notificationReducer.unread)
  const list = usePagedList({
    query: '',
    load: (page) => fetchInbox(call, `page=${page}&curr_timezone=${device.timeZone}`),
    keyOf: (item) => String(item.id),
  })
  // Lets the list update when records are announced as changed, as PushMessages does when a
  // message arrives and redirect does after opening an item.
  useRecordChanges(list.update)
  /** What actions are under way for: single items, or all. */
  const [pending, setPending] = useState<(NotificationItem['id'] | 'all')[]>([])
  // An action for all blocks each row, while one for a single item blocks just that row.
  const isPending = (item: NotificationItem) => pending.includes(item.id) || pending.includes('all')

  useScreenView({
    sceneName: 'notifications_screen',
    className: 'NotificationScreen',
    logEvent: 'view_notifications_screen',
  })

  // Without an item the action applies to the whole inbox. Messages are left to the caller: act
  // shows them, openItem stays silent.
  async function send(action: Action, item?: NotificationItem) {
    const place = item?.id ?? 'all'
    const { outcome } = ACTIONS[action]
    // Works from the latest state because actions on different rows may overlap: if 5 is under way
    // and 8 starts, the list becomes [5, 8], and the end of 5 leaves [8].
    setPending((others) => [...others, place])
    const reply = await call(notificationActionExecute, action, item && { queryString: item.id })
    setPending((others) => others.filter((other) => other !== place))
    if (reply.ok) {
      // An empty array makes flatMap drop the item. Of the items 1, 2 and 3, deleting 2 leaves 1
      // and 3; marking 2 as read replaces it with a copy and keeps the others as they are; without
      // an item, the outcome applies to each loaded one.
      list.setItems((items) =>
        items.flatMap((other) => (item && item.id !== other.id ? other : outcome ? { ...other, ...outcome } : [])),
      )
      // Another one moves up.
      catchSecondTap()
      // The change above touches only the loaded items, so the unread count, and with it the
      // number at the application's icon, has to be asked for again.
      void fetchUnread(call)
    } else list.update()
    return reply
  }

  async function act(action: Action, item?: NotificationItem) {
    // Keys and screen readers reach it all the same.
    if (item && isPending(item)) return
    const { event, success } = ACTIONS[action]
    firebaseLogEvent(event)
    const reply = await send(action, item)
    if (reply.ok) toast.show(success)
    else await notify(t('common.oops'), reply.message)
  }

  // The scene opens before the item is marked as read, so the user doesn't wait for the call. An
  // item that is already read sends nothing. If marking fails, no message appears over the opened
  // scene; send just has the list update.
  async function openItem(item: NotificationItem) {
    firebaseLogEvent('click_mark_read_notification')
    // Some links lead to the inbox, where the user is already.
    if (targetOf(item.params.link, item.params)) redirect(item)
    if (!item.is_read) await send('read_notification', item)
  }

  // Offers to mark all as unread only when the count is exactly 0. With 3 unread, or a count that
  // isn't known, it offers to mark all as read.
  const menuForAll = (
    <NotificationOptionsMenu
      isRead={unread === 0}
      onToggleRead={() => act(unread === 0 ? 'unread_notification_all' : 'read_notification_all')}
      onDelete={() => act('delete_notification_all')}
    />
  )

  return (
    <View style={styles.page}>
      <HeaderBar
        headerText={t('notification.title')}
        onBack={onBack}
        right={list.items.length > 0 ? menuForAll : undefined}
      />
      <PagedList
        list={list}
        renderItem={(item) => (
          <View style={isPending(item) && styles.pending}>
            <SwipeToDelete onDelete={() => act('delete_notification', item)}>
              <NotificationCard
                item={item}
                onOpen={() => openItem(item)}
                onToggleRead={() => act(item.is_read ? 'unread_notification' : 'read_notification', item)}
                onDelete={() => act('delete_notification', item)}
              />
            </SwipeToDelete>
          </View>
        )}
        emptyState={
          <EmptyState
            imageUri={require('../../resources/assets/empty_inbox.png')}
            headingText={t('notification.no_notification')}
            emptyStateText={t('notification.notification_show')}
          />
        }
      />
    </View>
  )
}

/**
 * A pending row is dimmed and ignores touches. The style sits on the view around SwipeToDelete, so
 * swiping is blocked together with the card and its menu.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  pending: { opacity: 0.5, pointerEvents: 'none' },
})
