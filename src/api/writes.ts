import { useSyncExternalStore } from 'react'

/** How many calls are under way that may change something at the server. */
let count = 0
const listeners = new Set<() => void>()

function changeBy(difference: number) {
  count += difference
  listeners.forEach((listener) => listener())
}

export async function countWrite<Result>(work: Promise<Result>): Promise<Result> {
  changeBy(1)
  try {
    return await work
  } finally {
    changeBy(-1)
  }
}

function listen(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** True while the server may be changing something. Who left then would believe that it isn't. */
export const useIsWriting = (): boolean => useSyncExternalStore(listen, () => count > 0)
