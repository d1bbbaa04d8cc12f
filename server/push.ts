import type { ServerResponse } from 'node:http'

import { withOrigin } from './routes'

/** As the application receives it. `info` is JSON text. */
export interface PushMessage {
  notification: { title: string; body: string }
  data: { url?: string; info?: string }
  /** The user taps the message while the application is in the background. */
  tapped?: boolean
}

/** Where the application starts as if the user had tapped the message. */
export const launchAddress = (message: PushMessage, origin: string) =>
  `/?message=${encodeURIComponent(withOrigin(JSON.stringify(message), origin))}`

/**
 * Stands in for the phones' push services. A browser that runs the application listens at
 * "/development/messages?token=…" under its push token, and receives each message as one server-sent event.
 */
export function createPushChannel() {
  const listeners = new Map<string, Set<(message: PushMessage) => void>>()

  return {
    listen(token: string, origin: string, response: ServerResponse) {
      const deliver = (message: PushMessage) =>
        response.write(`data: ${withOrigin(JSON.stringify(message), origin)}\n\n`)
      const known = listeners.get(token) ?? new Set()
      listeners.set(token, known.add(deliver))
      response.on('close', () => known.delete(deliver))
      response.writeHead(200, { 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-cache' })
      response.write(': listening\n\n')
    },

    /** How many browsers the message went to. */
    send(token: string, message: PushMessage): number {
      const known = listeners.get(token) ?? new Set()
      known.forEach((deliver) => deliver(message))
      return known.size
    },
  }
}
