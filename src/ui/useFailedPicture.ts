import { useEffect, useState } from 'react'

/** How often a late picture is asked for, and the milliseconds between. */
const TRIES = 5
const PAUSE = 2000

/** Whether a picture couldn't be loaded. One that may still be on its way to the server is asked for again. */
export function useFailedPicture(uri: string | undefined, mayBeLate?: boolean) {
  const [failedUri, setFailedUri] = useState<string>()
  const [tries, setTries] = useState(1)

  useEffect(() => {
    if (!mayBeLate || !failedUri || tries >= TRIES) return
    const timer = setTimeout(() => {
      setTries(tries + 1)
      setFailedUri(undefined)
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [mayBeLate, failedUri, tries])

  return { hasFailed: uri !== undefined && uri === failedUri, onError: () => setFailedUri(uri) }
}
