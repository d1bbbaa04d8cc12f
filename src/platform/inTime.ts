import { AppConfig } from './configuration'

/** Bytes in a millisecond: 256 kbit/s. */
const SLOWEST = 32

/**
 * The result of work that needs an outside answer, or an error after a minute. Work that says `goesOn` from time to time,
 * as each piece of a large file arrives, gets another minute; what is sent gets the time that a slow connection needs for
 * it. An iPhone needs the clock: its `fetch` never ends when the connection breaks within the body, not even when it is
 * aborted.
 */
export async function inTime<Result>(
  work: (signal: AbortSignal, goesOn: () => void) => Promise<Result>,
  bytesToSend = 0,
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
    timer = setTimeout(giveUp, AppConfig.API_CONFIG.TIMEOUT + bytesToSend / SLOWEST)
  }
  wait()
  try {
    return await Promise.race([work(timeOut.signal, wait), end])
  } finally {
    clearTimeout(timer)
  }
}
