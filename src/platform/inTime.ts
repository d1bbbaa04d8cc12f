import { AppConfig } from './configuration'

/**
 * The result of work that needs an outside answer, or an error after a minute. Work that says `goesOn` from time to time,
 * as each piece of a large file arrives, gets another minute. An iPhone needs the clock: its `fetch` never ends when the
 * connection breaks within the body, not even when it is aborted.
 */
export async function inTime<Result>(
  work: (signal: AbortSignal, goesOn: () => void) => Promise<Result>,
): Promise<Result> {
  const timeOut = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  let giveUp = () => {}
  const end = new Promise<never>((_, reject) => {
    giveUp = () => {
      reject(new Error('No complete answer came in time.'))
      timeOut.abort()
    }
  })
  function wait() {
    clearTimeout(timer)
    timer = setTimeout(giveUp, AppConfig.API_CONFIG.TIMEOUT)
  }
  wait()
  try {
    return await Promise.race([work(timeOut.signal, wait), end])
  } finally {
    clearTimeout(timer)
  }
}
