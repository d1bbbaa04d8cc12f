import { AppConfig } from './configuration'

/**
 * The result of work that needs an outside answer, or an error a minute after it began. An iPhone needs the clock: its
 * `fetch` never ends when the connection breaks within the body, not even when it is aborted.
 */
export async function inTime<Result>(work: (signal: AbortSignal) => Promise<Result>): Promise<Result> {
  const timeOut = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      reject(new Error('No complete answer came in time.'))
      timeOut.abort()
    }, AppConfig.API_CONFIG.TIMEOUT)
  })
  try {
    return await Promise.race([work(timeOut.signal), end])
  } finally {
    clearTimeout(timer)
  }
}
