import { useSyncExternalStore } from 'react'

import { typedPlace } from './typedPlace'

function subscribe(listener: () => void) {
  addEventListener('online', listener)
  addEventListener('offline', listener)
  return () => {
    removeEventListener('online', listener)
    removeEventListener('offline', listener)
  }
}

/** False while the browser reports that it has no connection. */
export const useIsConnected = (): boolean | null => useSyncExternalStore(subscribe, () => navigator.onLine)

/** The same, at this moment. */
export const isConnected = async (): Promise<boolean> => navigator.onLine

/** A page can't learn the address of its computer. */
export const readWifiAddress = async (): Promise<string> => typedPlace().get('wifi') ?? ''
