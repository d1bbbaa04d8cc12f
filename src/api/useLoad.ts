import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { ApiResponse } from './apiResponse'
import type { Reply } from './useCall'

/**
 * Loads what a screen shows, once when it opens and again at each `reload`. `failure` is the text for the user when
 * the last load failed; what came before stays in `data`.
 */
export function useLoad<Data>(load: () => Promise<Reply<Data>>, onLoaded?: (data: Data) => void) {
  const [loaded, setLoaded] = useState<{ data: Data; body: ApiResponse }>()
  const [failure, setFailure] = useState<string>()
  const isClosed = useRef(false)

  async function attempt() {
    setFailure(undefined)
    const reply = await load()
    if (isClosed.current) return
    if (!reply.ok) return setFailure(reply.message)
    setLoaded(reply)
    onLoaded?.(reply.data)
  }

  const start = useEffectEvent(() => void attempt())
  useEffect(() => {
    isClosed.current = false
    start()
    return () => {
      isClosed.current = true
    }
  }, [])

  return { data: loaded?.data, body: loaded?.body, failure, reload: () => void attempt() }
}
