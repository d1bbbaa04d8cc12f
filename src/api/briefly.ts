const LONGEST_WAIT = 5000

/** Waits for what is good to have, but no longer than a user on a weak connection should; nothing if it isn't there yet. */
export function briefly<Result>(work: Promise<Result>): Promise<Result | undefined> {
  return Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_WAIT))])
}
