import { numberWithCommas } from '../amounts'
import { expenseRequests, totalOf } from '../requests/expenseRequests'

/** The claims of the user as the first lists show them, with "MYR 1,234.50" in place of "MYR 1234.50". */
export const firstExpenseRequests: typeof expenseRequests = {
  ...expenseRequests,
  toRow: (item, context) => ({
    ...expenseRequests.toRow(item, context),
    leftValue: `${item.currency} ${numberWithCommas(totalOf(item))}`,
  }),
}
