import { useSyncExternalStore } from 'react'

import { typedWhereabouts } from './typedWhereabouts'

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

/** Whether the browser reports that it has no connection. It may be late with that, or wrong. */
export const isOffline = async (): Promise<boolean> => !navigator.onLine

/** A page can't learn the address of its computer. */
export const readWifiAddress = async (): Promise<string> => typedWhereabouts().get('wifi') ?? ''
