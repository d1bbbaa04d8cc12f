/*
 * Defines what a receipt form holds and the ways to fill it: from a draft, from a claim sent
 * before, or anew for a policy. One reader, genericForm, stands behind the type, the drafts and
 * the start.
 */
import { day, record, type ValueOf } from '../../../api/readers'
import { amount } from '../amounts'
import { claimDrafts } from '../claim/claimDrafts'
import { claimFields, initialClaim } from '../claim/ClaimForm'
import { type EnteredBefore, enteredBefore } from '../claim/enteredBefore'
import type { ExpensePolicy } from '../ExpensePolicy'

/** What the form of a claim with a receipt holds. */
const genericForm = record({ ...claimFields, receipt_date: day, amount })
export type GenericForm = ValueOf<typeof genericForm>

export const genericDrafts = claimDrafts('GenericExpenseSchema', genericForm)

/**
 * The claim's total is the form's amount: "129.9" becomes "129.90".
 */
export const genericEnteredBefore: EnteredBefore<GenericForm> = (claim) => ({
  ...enteredBefore(claim),
  receipt_date: claim.receipt_date,
  amount: amount(claim.expense_total_amount),
})

export const initialGeneric = (policy: ExpensePolicy, entered: Partial<GenericForm> = {}): GenericForm =>
  initialClaim(policy, genericForm(entered))
