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

/** Asks the user whether messages may be shown. */
export async function askForMessages(): Promise<void> {
  const notifications = await service()
  if (Platform.OS === 'android') {
    const importance = notifications.AndroidImportance.HIGH
    await notifications.setNotificationChannelAsync(CHANNEL, { name: 'Tavlo', importance })
  }
  await notifications.requestPermissionsAsync()
}

type Service = Awaited<ReturnType<typeof service>>
let latestTurn: Promise<unknown> = Promise.resolve()

/**
 * Does one thing after the other: the messaging service takes its time, and what the user wanted last has to hold in
 * the end. Yields nothing when the work fails.
 */
function inTurn<Result>(work: (notifications: Service) => Promise<Result>): Promise<Result | void> {
  const turn = latestTurn
    .then(async () => {
      if (Platform.OS === 'android' && !settings.hasGoogleServices)
        throw new Error('Push messages need TAVLO_GOOGLE_SERVICES_FILE on Android (app.config.ts)')
      return work(await service())
    })
    .catch(bugsnagNotify)
  latestTurn = turn
  return turn
}

/** Has messages come to this device, if the user lets them. Yields the token by which the server reaches it. */
export const acceptMessages = () =>
  inTurn(async ({ getPermissionsAsync, getDevicePushTokenAsync }) => {
    if ((await getPermissionsAsync()).granted) return String((await getDevicePushTokenAsync()).data)
  })

/** Has no more messages come, whatever the server still sends. Android needs a connection for that. */
export const refuseMessages = () => inTurn((notifications) => notifications.unregisterForNotificationsAsync())

/** The fields that came beside the text of a message. An iPhone keeps them in another place than Android. */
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
