import { t } from '../texts/translator'

/** In milliseconds. Some phones stop the tabs that don't show. */
const LONGEST_WAIT = 10_000

type Message<Asked, Answer> =
  { begins: true } | { id: string; asked: Asked } | { id: string; answer: Answer } | { id: string; failure: string }

interface Question<Asked, Answer> {
  asked: Asked
  take: (answer: Answer | Promise<Answer>) => void
  fail: (error: Error) => void
}

/**
 * For what only one tab of the browser can do at a time. The first that needs it does it for all, for as long as it is
 * there; then another takes over.
 */
export function inOneTab<Asked, Answer>(name: string, work: (asked: Asked) => Promise<Answer>) {
  const open = new Map<string, Question<Asked, Answer>>()
  let channel: BroadcastChannel | undefined
  let isOurs = false

  const tell = (message: Message<Asked, Answer>) => channel?.postMessage(message)

  function hear(message: Message<Asked, Answer>) {
    // Whoever was asked before has left.
    if ('begins' in message) return open.forEach(({ asked }, id) => tell({ id, asked }))
    const { id } = message
    if ('answer' in message) open.get(id)?.take(message.answer)
    else if ('failure' in message) open.get(id)?.fail(new Error(message.failure))
    else if (isOurs) {
      work(message.asked).then(
        (answer) => tell({ id, answer }),
        (error) => tell({ id, failure: String(error) }),
      )
    }
  }

  function join() {
    channel = new BroadcastChannel(name)
    channel.onmessage = ({ data }) => hear(data)
    void navigator.locks.request(name, () => {
      isOurs = true
      open.forEach(({ asked, take }) => take(work(asked)))
      tell({ begins: true })
      // Until the tab closes.
      return new Promise(() => {})
    })
  }

  return async function ask(asked: Asked): Promise<Answer> {
    if (!channel) join()
    if (isOurs) return work(asked)
    const id = crypto.randomUUID()
    const timer = setTimeout(() => open.get(id)?.fail(new Error(t('common.other_tab'))), LONGEST_WAIT)
    try {
      return await new Promise((take, fail) => {
        open.set(id, { asked, take, fail })
        tell({ id, asked })
      })
    } finally {
      clearTimeout(timer)
      open.delete(id)
    }
  }
}
