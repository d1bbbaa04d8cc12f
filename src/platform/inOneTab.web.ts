import { t } from '../texts/translator'

/** In milliseconds. Some phones stop the tabs that don't show. */
const LONGEST_WAIT = 10_000

/** What the tabs tell each other: who works has changed; a question; what the work has brought. */
type Message<Asked, Answer> =
  { hasBegun: true } | { id: string; asked: Asked } | { id: string; answer: Answer } | { id: string; failure: string }

/** Waits in the tab that has asked it. */
interface Question<Asked, Answer> {
  asked: Asked
  take: (answer: Answer | Promise<Answer>) => void
  fail: (error: Error) => void
}

/**
 * Has one tab of the browser do for all what only one can do at a time: the first that needs it, for as long as that
 * tab is there. Then another takes over.
 */
export function inOneTab<Asked, Answer>(name: string, work: (asked: Asked) => Promise<Answer>) {
  const unanswered = new Map<string, Question<Asked, Answer>>()
  let channel: BroadcastChannel | undefined
  /** This tab does the work. */
  let isWorking = false

  const tell = (message: Message<Asked, Answer>) => channel?.postMessage(message)

  function hear(message: Message<Asked, Answer>) {
    // Whoever was asked before has left.
    if ('hasBegun' in message) return unanswered.forEach(({ asked }, id) => tell({ id, asked }))
    const { id } = message
    if ('answer' in message) unanswered.get(id)?.take(message.answer)
    else if ('failure' in message) unanswered.get(id)?.fail(new Error(message.failure))
    else if (isWorking) {
      work(message.asked).then(
        (answer) => tell({ id, answer }),
        (error) => tell({ id, failure: String(error) }),
      )
    }
  }

  function join() {
    channel = new BroadcastChannel(name)
    channel.onmessage = ({ data }) => hear(data)
    // The browser gives the lock to one tab after the other.
    void navigator.locks.request(name, () => {
      isWorking = true
      unanswered.forEach(({ asked, take }) => take(work(asked)))
      tell({ hasBegun: true })
      // Until the tab closes.
      return new Promise(() => {})
    })
  }

  return async function ask(asked: Asked): Promise<Answer> {
    if (!channel) join()
    if (isWorking) return work(asked)
    const id = crypto.randomUUID()
    const timer = setTimeout(() => unanswered.get(id)?.fail(new Error(t('common.other_tab'))), LONGEST_WAIT)
    try {
      return await new Promise((take, fail) => {
        unanswered.set(id, { asked, take, fail })
        tell({ id, asked })
      })
    } finally {
      clearTimeout(timer)
      unanswered.delete(id)
    }
  }
}
