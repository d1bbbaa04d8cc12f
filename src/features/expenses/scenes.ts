import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
