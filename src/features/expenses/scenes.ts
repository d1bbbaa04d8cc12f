import type { ScenesOf } from '../../platform/navigation'

export const expensesScenes = {
  GenericExpenseForm: () => import('./claim/GenericExpenseForm'),
  ExpenseGenericSummary: () => import('./requests/ExpenseGenericSummary'),
  ExpenseMileageSummary: () => import('./requests/ExpenseMileageSummary'),
  ExpenseAllowanceSummary: () => import('./requests/ExpenseAllowanceSummary'),
  ExpenseGroupingListContainer: () => import('./requests/ExpenseGroupingListContainer'),
  ExpenseApprovalRoutingContainer: () => import('./requests/ExpenseApprovalRoutingContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof expensesScenes> {}
}
