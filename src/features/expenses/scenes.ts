import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  GenericExpenseForm: () => import('./claim/GenericExpenseForm'),
  MileageExpenseForm: () => import('./claim/MileageExpenseForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
