const LONGEST_WAIT = 5000

/** For work that a screen can go on without: its result, or undefined when that takes longer than five seconds. */
export function briefly<Result>(work: Promise<Result>): Promise<Result | undefined> {
  return Promise.race([work, new Promise<undefined>((resolve) => setTimeout(resolve, LONGEST_WAIT))])
}
