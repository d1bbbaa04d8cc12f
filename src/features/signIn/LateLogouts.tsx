import { useEffect } from 'react'

import { useIsConnected } from '../../platform/network'
import { repeatLogouts } from './unheardLogouts'

/** The server may be out of reach although there is a connection. */
const PAUSE = 60000

/** Tells the server of the logouts that it hasn't heard of, as soon as there is a connection. */
export default function LateLogouts() {
  const isConnected = useIsConnected()

  useEffect(() => {
    if (!isConnected) return
    void repeatLogouts()
    const timer = setInterval(repeatLogouts, PAUSE)
    return () => clearInterval(timer)
  }, [isConnected])

  return null
}
