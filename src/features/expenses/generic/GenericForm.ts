import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { claimDrafts } from '../claim/claimDrafts'
import { type ClaimForm, initialClaim } from '../claim/ClaimForm'
import { enteredBefore } from '../claim/enteredBefore'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { ExpenseClaim } from '../requests/ExpenseClaim'

/** What the form of a claim with a receipt holds. */
export interface GenericForm extends ClaimForm {
  /** "2024-03-05" */
  receipt_date: string
  /** "1234.50" */
  amount: string
}

export const genericDrafts = claimDrafts<GenericForm>('GenericExpenseSchema')

export const genericEnteredBefore = (claim: ExpenseClaim): Partial<GenericForm> => ({
  ...enteredBefore(claim),
  receipt_date: convertApiDateTime(claim.receipt_date, 'YYYY-MM-DD'),
  amount: Number(claim.expense_total_amount ?? 0).toFixed(2),
})

export const initialGeneric = (policy: ExpensePolicy, entered?: Partial<GenericForm>): GenericForm => ({
  ...initialClaim(policy, entered),
  receipt_date: entered?.receipt_date ?? '',
  amount: entered?.amount ?? '0.00',
})
