import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  AllowanceExpenseForm: () => import('./claim/AllowanceExpenseForm'),
  GenericExpenseForm: () => import('./claim/GenericExpenseForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
