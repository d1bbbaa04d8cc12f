/*
 * Shapes events and screen names into records, which development builds print to the console as
 * JSON.
 */
import { alphanumericOnly } from './textHelpers'

/** The service takes no longer event names. */
const LONGEST_EVENT = 40

function send(kind: string, record: object) {
  if (__DEV__) console.debug(`[analytics] ${kind}`, JSON.stringify(record))
}

export function firebaseLogEvent(name: string, parameters: Record<string, string> = {}): void {
  // Cut first, then filtered: characters that the filter drops still count towards the 40.
  send('event', { name: alphanumericOnly(name.slice(0, LONGEST_EVENT)), parameters })
}

export function firebaseSetCurrentScreen(screen: string, screenClass = ''): void {
  send('screen', { screen_name: alphanumericOnly(screen), screen_class: alphanumericOnly(screenClass) })
}
