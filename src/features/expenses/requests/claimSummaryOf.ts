import type { Id } from '../../../api/byValue'
import { number } from '../../../api/readers'
import { claimCategories } from '../claimCategories'

/** The scene that shows a claim. Nothing for a kind that this version of the application doesn't know. */
export const claimSummaryOf = (category: Id | undefined, isGroup = false) =>
  isGroup ? 'ExpenseGroupingListContainer' : claimCategories.get(number(category))?.summary
