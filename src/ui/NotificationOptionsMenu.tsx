import { firebaseLogEvent, firebaseSetCurrentScreen } from '../platform/analytics'
import { t } from '../texts/translator'
import { PopupMenu } from './PopupMenu'

const one = {
  read: 'notification.mark_read',
  unread: 'notification.mark_unread',
  remove: 'notification.delete',
  event: 'click_option_notification',
} as const

const all = {
  read: 'notification.mark_all_read',
  unread: 'notification.mark_all_unread',
  remove: 'notification.delete_all',
  event: 'click_main_options_notifications',
} as const

interface Props {
  /** The title of the one notification that the menu acts on; without it, on all. */
  title?: string
  isRead: boolean
  /** Marks as unread what is read, and as read what isn't. */
  onToggleRead: () => void
  onDelete: () => void
}

/** What can be done with one notification, or with all. */
export function NotificationOptionsMenu({ title, isRead, onToggleRead, onDelete }: Props) {
  const { read, unread, remove, event } = title === undefined ? all : one

  function report() {
    firebaseSetCurrentScreen('notifications_screen', 'NotificationScreen')
    firebaseLogEvent(event)
  }

  return (
    <PopupMenu
      label={[t('accessibility.options'), title].filter(Boolean).join(', ')}
      onOpen={report}
      options={[
        {
          label: t(isRead ? unread : read),
          iconName: isRead ? 'icon-mail-unread-line' : 'icon-mail-open-line',
          onPress: onToggleRead,
        },
        { label: t(remove), iconName: 'bin', onPress: onDelete },
      ]}
    />
  )
}
