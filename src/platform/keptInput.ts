import { t } from '../texts/translator'
import { bugsnagNotify } from './crashReports'

/**
 * Keeps what a form holds, and yields for whom: a manager's name, or nobody's. Nothing comes back when there was
 * nothing to keep.
 */
type Keep = () => Promise<string | undefined>

const forms = new Set<Keep>()

/** Has a form keep what it holds before the user must sign in again, until the returned function is called. */
export function keepAtLock(keep: Keep): () => void {
  forms.add(keep)
  return () => void forms.delete(keep)
}

/** Has every open form keep what it holds. Yields for whom. */
export async function keepInput(): Promise<string[]> {
  const outcomes = await Promise.allSettled([...forms].map((keep) => keep()))
  return outcomes.flatMap((outcome) => {
    if (outcome.status === 'fulfilled') return outcome.value ?? []
    bugsnagNotify(outcome.reason)
    return []
  })
}

/** Tells the user where to find what was kept: the drafts for a manager stand apart from the user's own. */
export const keptNotice = (names: string[]): string =>
  [...new Set(names)]
    .map((userName) => (userName ? t('relogin.input_kept_on_behalf', { userName }) : t('relogin.input_kept')))
    .join('\n')
