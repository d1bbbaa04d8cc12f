import type { Reply } from '../api/reply'
import { useWaiting } from '../api/useWaiting'
import { t } from '../texts/translator'
import { notify } from './dialogs'

/**
 * For a reply that the user waits for: `dataOf` yields what it brings. Nothing comes after a failure, of which the user
 * has been told, nor when they have gone elsewhere in the meantime.
 */
export function useAnswer() {
  const { waitFor } = useWaiting()
  return async function dataOf<Data>(answer: Promise<Reply<Data>>): Promise<Data | undefined> {
    const reply = await waitFor(answer)
    if (!reply) return undefined
    if (reply.ok) return reply.data
    await notify(t('common.oops'), reply.message)
  }
}
