import { type Flag, type Id, isOn } from '../../../api/byValue'

/** By the category of a claim's policy. */
const summaries = new Map<number, 'ExpenseGenericSummary' | 'ExpenseMileageSummary' | 'ExpenseAllowanceSummary'>([
  [1, 'ExpenseGenericSummary'],
  [2, 'ExpenseMileageSummary'],
  [3, 'ExpenseAllowanceSummary'],
])

/** The scene that shows a claim. Nothing for a kind that this version of the application doesn't know. */
export const claimSummaryOf = (category: Id | undefined, isGroup: Flag) =>
  isOn(isGroup) ? 'ExpenseGroupingListContainer' : summaries.get(Number(category))
