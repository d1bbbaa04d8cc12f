import { useSyncExternalStore } from 'react'

import { current } from '../platform/navigation'

/** The scenes from which calls are under way that may change something at the server. */
let writing: (string | undefined)[] = []
const listeners = new Set<() => void>()

function change(next: typeof writing) {
  writing = next
  listeners.forEach((listener) => listener())
}

export async function noteWrite<Result>(work: Promise<Result>): Promise<Result> {
  const scene = current()?.key
  change([...writing, scene])
  try {
    return await work
  } finally {
    change(writing.toSpliced(writing.indexOf(scene), 1))
  }
}

function listen(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/**
 * True while a scene has the server change something. Whoever left the scene then would believe that nothing changes.
 */
export const useIsWriting = (scene: string | undefined): boolean =>
  useSyncExternalStore(listen, () => writing.includes(scene))
