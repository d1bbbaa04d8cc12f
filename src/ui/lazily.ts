import { type ComponentType, lazy } from 'react'

const PAUSE = 3000

/**
 * A piece of a screen whose code is loaded when it is first drawn. A browser without a connection asks again until the
 * code comes; on a phone it is always there.
 */
export function lazily<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  async function persist(): ReturnType<typeof load> {
    try {
      return await load()
    } catch {
      await new Promise((resolve) => setTimeout(resolve, PAUSE))
      return persist()
    }
  }
  return lazy(persist)
}
