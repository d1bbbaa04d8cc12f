import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  ExpenseModuleHomeContainer: () => import('./ExpenseModuleHomeContainer'),
  RequestContainer: () => import('./RequestContainer'),
  ExpensePolicyListContainer: () => import('./claim/ExpensePolicyListContainer'),
  TravelRequestSelectionScene: () => import('./claim/TravelRequestSelectionScene'),
  ExpenseDraftListContainer: () => import('./claim/ExpenseDraftListContainer'),
  GenericExpenseForm: () => import('./claim/GenericExpenseForm'),
  MileageExpenseForm: () => import('./claim/MileageExpenseForm'),
  AllowanceExpenseForm: () => import('./claim/AllowanceExpenseForm'),
  ExpenseRequestListContainer: () => import('./requests/ExpenseRequestListContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
