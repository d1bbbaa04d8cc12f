import { bugsnagNotify } from './crashReports'

type Keep = () => Promise<unknown>

const forms = new Set<Keep>()

/** Has a form keep what it holds before the user must sign in again, until the returned function is called. */
export function keepAtLock(keep: Keep): () => void {
  forms.add(keep)
  return () => void forms.delete(keep)
}

/** Has every open form keep what it holds. True when there was something to keep. */
export async function keepInput(): Promise<boolean> {
  const outcomes = await Promise.allSettled([...forms].map((keep) => keep()))
  for (const outcome of outcomes) if (outcome.status === 'rejected') bugsnagNotify(outcome.reason)
  return outcomes.some(({ status }) => status === 'fulfilled')
}
