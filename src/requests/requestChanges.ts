import { useEffect, useEffectEvent } from 'react'

const listeners = new Set<() => void>()

/**
 * Says that a request has changed, or may have: one was made, decided on or taken back, or it was tried without a plain
 * success. Everything that shows requests, or what they take, loads anew, also where another scene covers it.
 */
export function requestsChanged(): void {
  for (const listener of [...listeners]) listener()
}

/** Runs whenever a request has changed, or may have. */
export function useRequestChanges(onChange: () => void): void {
  const change = useEffectEvent(onChange)
  useEffect(() => {
    const listener = () => change()
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }, [])
}
