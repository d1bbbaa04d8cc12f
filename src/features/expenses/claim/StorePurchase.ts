import { t } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { amount } from '../amounts'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { GenericForm } from '../generic/GenericForm'

/** What was bought in the store, and is to be claimed. */
export interface StorePurchase {
  item: { title: string }
  /** The price that was paid, in ringgit. */
  transaction: { discountedAmount: number | string }
}

/** What the form of the claim starts with. The amount is left to the user where the policy doesn't pay in ringgit. */
export function purchaseEntered(
  { currencies }: Pick<ExpensePolicy, 'currencies'>,
  { item, transaction }: StorePurchase,
): Partial<GenericForm> {
  const ringgit = currencies.find(({ currency }) => currency.code === 'MYR')?.currency
  return {
    receipt_date: todaysDate(),
    merchant_name: item.title,
    description: t('expense.expense_form_labels.store_purchase_redirect_description'),
    ...(ringgit && { currency: ringgit, amount: amount(transaction.discountedAmount) }),
  }
}
