import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo'
import { useEffect, useState } from 'react'

/** False while the device reports that it has no connection; null until it has reported. */
export function useIsConnected(): boolean | null {
  const [isConnected, setIsConnected] = useState<boolean | null>(null)
  useEffect(() => NetInfo.addEventListener((state) => setIsConnected(state.isConnected !== false)), [])
  return isConnected
}

/** Whether the device reports that it has no connection. It may be late with that, or wrong. */
export const isOffline = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected === false

/** The device's address in the Wi-Fi that it is connected to; empty off Wi-Fi. */
export async function readWifiAddress(): Promise<string> {
  // Asked for by name, the Wi-Fi is read anew and found beside a VPN, too.
  const network = await NetInfo.fetch(NetInfoStateType.wifi)
  const address = network.type === NetInfoStateType.wifi ? network.details.ipAddress : null
  // An iPhone off Wi-Fi reports the second.
  return !address || address === '0.0.0.0' ? '' : address
}
