import NetInfo from '@react-native-community/netinfo'
import { useEffect, useState } from 'react'

/** False while the device reports that it has no connection; null until it has reported. */
export function useIsConnected(): boolean | null {
  const [isConnected, setIsConnected] = useState<boolean | null>(null)
  useEffect(() => NetInfo.addEventListener((state) => setIsConnected(state.isConnected !== false)), [])
  return isConnected
}
