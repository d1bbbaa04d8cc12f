/*
 * Maps the name of each expense screen to a function that imports its module, so that a screen's
 * code is asked for when that function is called. The type of the same object is merged into the
 * `SceneProps` of navigation, which keeps the typed names and props in step with this map.
 */
import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  ExpenseModuleHomeContainer: () => import('./ExpenseModuleHomeContainer'),
  RequestContainer: () => import('./RequestContainer'),
  ExpensePolicyListContainer: () => import('./claim/ExpensePolicyListContainer'),
  TravelRequestSelectionScene: () => import('./claim/TravelRequestSelectionScene'),
  GenericExpenseForm: () => import('./generic/GenericExpenseForm'),
  MileageExpenseForm: () => import('./mileage/MileageExpenseForm'),
  AllowanceExpenseForm: () => import('./allowance/AllowanceExpenseForm'),
  ExpenseDraftListContainer: () => import('./claim/ExpenseDraftListContainer'),
  ExpenseRequestListContainer: () => import('./requests/ExpenseRequestListContainer'),
  ExpenseGroupingListContainer: () => import('./requests/ExpenseGroupingListContainer'),
  ExpenseGenericSummary: () => import('./requests/ExpenseGenericSummary'),
  ExpenseMileageSummary: () => import('./requests/ExpenseMileageSummary'),
  ExpenseAllowanceSummary: () => import('./requests/ExpenseAllowanceSummary'),
  ExpenseApprovalRoutingContainer: () => import('./requests/ExpenseApprovalRoutingContainer'),
}

/**
 * The import above makes this file a module, and so this block extends the interface instead of
 * declaring the module anew.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
