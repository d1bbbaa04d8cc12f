import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { ApiResponse } from './apiResponse'
import type { Reply } from './useCall'

/** What a screen shows is what its own load returned when it opened; or the reason why there is nothing. */
export function useLoad<Data>(load: () => Promise<Reply<Data>>, onLoaded?: (data: Data) => void) {
  const [loaded, setLoaded] = useState<{ data: Data; body: ApiResponse<Data> }>()
  const [failure, setFailure] = useState<string>()
  const isClosed = useRef(false)

  const attempt = () =>
    load().then((reply) => {
      if (isClosed.current) return
      if (!reply.ok) return setFailure(reply.message)
      setFailure(undefined)
      setLoaded(reply)
      onLoaded?.(reply.data)
    })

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
