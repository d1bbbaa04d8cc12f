import { isDevelopment } from './configuration'
import { developmentServer } from './developmentServer'
import { readUniqueId } from './device'
import { changePageTitle } from './pageTitle'
import type { PushListener } from './push'

/** As the development server writes it. */
interface Message {
  data?: unknown
  /** The user taps it while the application is in the background. */
  tapped?: boolean
}

/** A browser isn't asked: messages reach it only from the development server, which knows it by this token. */
export const askForPushToken = async (): Promise<string | undefined> =>
  isDevelopment ? `browser-${await readUniqueId()}` : undefined

/** The page may be opened by a message, which then stands in its address. Loading it anew doesn't repeat it. */
function takeLaunchingMessage(): Message | undefined {
  const page = new URL(location.href)
  const message = page.searchParams.get('message')
  if (!message) return
  page.searchParams.delete('message')
  history.replaceState(null, '', page)
  return JSON.parse(message)
}

/** Listens until the returned function is called. */
export function listenForPush({ onReceived, onOpened }: PushListener): () => void {
  // Elsewhere a link could act for whoever follows it.
  if (!isDevelopment) return () => {}
  const connection = askForPushToken().then((token) => {
    const launching = takeLaunchingMessage()
    if (launching) onOpened(launching.data)
    const source = new EventSource(`${developmentServer()}development/messages?token=${token}`)
    source.onmessage = ({ data }) => {
      const message: Message = JSON.parse(data)
      if (message.tapped) onOpened(message.data)
      else onReceived(message.data)
    }
    return source
  })
  return () => void connection.then((source) => source.close())
}

/** The page's title takes the place of the application's icon. */
export async function setBadge(count: number): Promise<void> {
  changePageTitle({ unread: count })
}

/** A browser shows no messages by itself. */
export const forgetMessages = (): Promise<void> => setBadge(0)
