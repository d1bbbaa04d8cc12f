import { type Dispatch, type SetStateAction, useSyncExternalStore } from 'react'

import { usePerson } from '../reducers/usePerson'

/** What was typed, by its user and by what it is about. */
const unsent = new Map<string, unknown>()
const listeners = new Set<() => void>()

function listen(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * State for what is typed above a screen and not sent yet. It outlives the screen, which the lock closes, and is there again
 * when the same user comes back to the same thing. `blank` has to be the same object each time.
 */
export function useUnsent<Value>(about: string, blank: Value): [Value, Dispatch<SetStateAction<Value>>] {
  const key = `${usePerson().id} ${about}`
  // Nothing else writes under this key.
  const read = () => (unsent.get(key) as Value | undefined) ?? blank
  const value = useSyncExternalStore(listen, read)

  function change(next: SetStateAction<Value>) {
    unsent.set(key, next instanceof Function ? next(read()) : next)
    listeners.forEach((listener) => listener())
  }
  return [value, change]
}
