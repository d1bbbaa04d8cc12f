import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  ExpenseModuleHomeContainer: () => import('./ExpenseModuleHomeContainer'),
  RequestContainer: () => import('./RequestContainer'),
  ExpensePolicyListContainer: () => import('./claim/ExpensePolicyListContainer'),
  TravelRequestSelectionScene: () => import('./claim/TravelRequestSelectionScene'),
  ExpenseDraftListContainer: () => import('./claim/ExpenseDraftListContainer'),
  GenericExpenseForm: () => import('./generic/GenericExpenseForm'),
  ExpenseGenericSummary: () => import('./requests/ExpenseGenericSummary'),
  ExpenseMileageSummary: () => import('./requests/ExpenseMileageSummary'),
  ExpenseAllowanceSummary: () => import('./requests/ExpenseAllowanceSummary'),
  ExpenseGroupingListContainer: () => import('./requests/ExpenseGroupingListContainer'),
  ExpenseApprovalRoutingContainer: () => import('./requests/ExpenseApprovalRoutingContainer'),
  MileageExpenseForm: () => import('./mileage/MileageExpenseForm'),
  AllowanceExpenseForm: () => import('./allowance/AllowanceExpenseForm'),
  ExpenseRequestListContainer: () => import('./requests/ExpenseRequestListContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
