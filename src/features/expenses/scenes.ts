import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  GenericExpenseForm: () => import('./claim/GenericExpenseForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
