/** Yields false where there was nothing to keep. */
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
  return outcomes.some((outcome) => outcome.status === 'fulfilled' && outcome.value !== false)
}
