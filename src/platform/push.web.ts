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

const pushToken = async () => `browser-${await readUniqueId()}`

/** A browser isn't asked. */
export async function askForMessages(): Promise<void> {}

let listener: PushListener | undefined
let isAccepting = true
let source: EventSource | undefined

/** Messages reach a browser only from the development server, which knows it by its token. */
async function connect(): Promise<void> {
  const token = await pushToken()
  source?.close()
  // Elsewhere a link could act for whoever follows it.
  if (!isDevelopment || !listener || !isAccepting) return
  source = new EventSource(`${developmentServer()}development/messages?token=${token}`)
  source.onmessage = ({ data }) => {
    const message: Message = JSON.parse(data)
    if (message.tapped) listener?.onOpened(message.data)
    else listener?.onReceived(message.data)
  }
}

export async function acceptMessages(): Promise<string | undefined> {
  if (!isDevelopment) return
  if (!isAccepting) {
    isAccepting = true
    await connect()
  }
  return pushToken()
}

export async function refuseMessages(): Promise<void> {
  isAccepting = false
  await connect()
}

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
export function listenForPush(added: PushListener): () => void {
  listener = added
  const launching = isDevelopment && takeLaunchingMessage()
  if (launching) added.onOpened(launching.data)
  void connect()
  return () => {
    listener = undefined
    void connect()
  }
}

/** The page's title takes the place of the application's icon. */
export async function setBadge(count: number): Promise<void> {
  changePageTitle({ unread: count })
}

/** A browser shows no messages by itself. */
export const forgetMessages = (): Promise<void> => setBadge(0)
