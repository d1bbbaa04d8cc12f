/**
 * Earlier screens whose keys belong to their successors. Only the address of a page opens them, to see whether they still
 * work: no phone has them.
 */
export const unlistedScenes = {
  EarlierLeaveDaySelectionContainer: () => import('../features/leave/earlier/EarlierLeaveDaySelectionContainer'),
  EarlierSpecialLeaveContainer: () => import('../features/leave/earlier/EarlierSpecialLeaveContainer'),
  EarlierMyLeaveApprovalRoutingContainer: () =>
    import('../features/leave/earlier/EarlierMyLeaveApprovalRoutingContainer'),
  EarlierTravelRequestListContainer: () => import('../features/travel/earlier/EarlierTravelRequestListContainer'),
  EarlierTravelDraftListContainer: () => import('../features/travel/earlier/EarlierTravelDraftListContainer'),
  EarlierTravelSummaryContainer: () => import('../features/travel/earlier/EarlierTravelSummaryContainer'),
  EarlierExpenseRequestListContainer: () => import('../features/expenses/earlier/EarlierExpenseRequestListContainer'),
  EarlierExpenseDraftListContainer: () => import('../features/expenses/earlier/EarlierExpenseDraftListContainer'),
  EarlierExpenseMileageSummary: () => import('../features/expenses/earlier/EarlierExpenseMileageSummary'),
  EarlierExpenseAllowanceSummary: () => import('../features/expenses/earlier/EarlierExpenseAllowanceSummary'),
  EarlierExpenseGenericSummary: () => import('../features/expenses/earlier/EarlierExpenseGenericSummary'),
}
