import { useSyncExternalStore } from 'react'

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
