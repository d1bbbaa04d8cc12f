import type { Notification, NotificationResponse } from 'expo-notifications'
import { Platform } from 'react-native'

import { settings } from './configuration'
import { bugsnagNotify } from './crashReports'

/** Hears of messages by the fields that came beside their text, as they came. */
export interface PushListener {
  /** A message came while the application was in front. */
  onReceived: (fields: unknown) => void
  /** The user opened the application by a message; each is given once, that which launched the application included. */
  onOpened: (fields: unknown) => void
}

const service = () => import('expo-notifications')

/** Android shows messages in a channel, which must be there before it asks the user. `app.config.ts` names it, too. */
const CHANNEL = 'default'

/** The token by which the messaging service reaches this device; nothing when the user refuses or the service fails. */
export async function askForPushToken(): Promise<string | undefined> {
  try {
    const notifications = await service()
    if (Platform.OS === 'android') {
      if (!settings.hasGoogleServices)
        throw new Error('Push messages need TAVLO_GOOGLE_SERVICES_FILE on Android (app.config.ts)')
      const importance = notifications.AndroidImportance.HIGH
      await notifications.setNotificationChannelAsync(CHANNEL, { name: 'Tavlo', importance })
    }
    const { granted } = await notifications.requestPermissionsAsync()
    return granted ? String((await notifications.getDevicePushTokenAsync()).data) : undefined
  } catch (error) {
    bugsnagNotify(error)
  }
}

/** An iPhone keeps them in another place than Android. */
export function fieldsOf({ request: { content, trigger } }: Notification): unknown {
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined
  return content.data?.url ? content.data : payload
}

/** Listens until the returned function is called. */
export function listenForPush({ onReceived, onOpened }: PushListener): () => void {
  let latest = ''

  const subscriptions = service().then((notifications) => {
    function open({ notification }: NotificationResponse) {
      notifications.clearLastNotificationResponse()
      // The message that launched the application may be reported once more to a new listener.
      if (notification.request.identifier === latest) return
      latest = notification.request.identifier
      onOpened(fieldsOf(notification))
    }

    const launching = notifications.getLastNotificationResponse()
    if (launching) open(launching)
    return [
      notifications.addNotificationReceivedListener((notification) => onReceived(fieldsOf(notification))),
      notifications.addNotificationResponseReceivedListener(open),
    ]
  })
  subscriptions.catch(bugsnagNotify)

  return () => void subscriptions.then((list) => list.forEach((subscription) => subscription.remove()))
}

/** The number at the application's icon. */
export async function setBadge(count: number): Promise<void> {
  await (await service()).setBadgeCountAsync(count).catch(bugsnagNotify)
}

/** Takes away the messages that the phone still shows, and the number at the application's icon. */
export async function forgetMessages(): Promise<void> {
  const { dismissAllNotificationsAsync } = await service()
  await Promise.all([setBadge(0), dismissAllNotificationsAsync().catch(bugsnagNotify)])
}
