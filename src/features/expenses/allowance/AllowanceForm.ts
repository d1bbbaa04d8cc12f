import { isSame } from '../../../api/byValue'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { claimDrafts } from '../claim/claimDrafts'
import { type ClaimForm, initialClaim } from '../claim/ClaimForm'
import { enteredBefore } from '../claim/enteredBefore'
import type { Currency } from '../Currency'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { ExpenseClaim } from '../requests/ExpenseClaim'
import { payableCurrency } from './allowanceRate'

/** What the form of an allowance claim holds. Its total isn't part of it: that follows from the rate. */
export interface AllowanceForm extends ClaimForm {
  /** Only where the policy asks for two places. */
  travel_from: string
  travel_to: string
  /** "2024-03-01" */
  date_from: string
  date_to: string
  /** The days or nights claimed, where they are fewer than the dates give. */
  duration?: number
  /** Under a shadow limit, what is claimed: "1250.50". */
  amount: string
}

export const allowanceDrafts = claimDrafts<AllowanceForm>('AllowanceExpenseSchema')

export const allowanceEnteredBefore = (claim: ExpenseClaim): Partial<AllowanceForm> => ({
  ...enteredBefore(claim),
  travel_from: claim.travel_from ?? '',
  travel_to: claim.travel_to ?? '',
  date_from: convertApiDateTime(claim.date_from, 'YYYY-MM-DD'),
  date_to: convertApiDateTime(claim.date_to, 'YYYY-MM-DD'),
  duration: Math.floor(Number(claim.duration)) || undefined,
  amount: Number(claim.total_amount ?? 0).toFixed(2),
})

/** Takes the wanted currency, or another in its place if it has no rate. What was typed before isn't meant in that one. */
export function chooseCurrency(policy: ExpensePolicy, wanted?: Currency, before = wanted): Partial<AllowanceForm> {
  const currency = payableCurrency(policy, wanted)
  const isMeant = [wanted, before].some((known) => isSame(known?.id, currency?.id))
  return isMeant ? { currency } : { currency, amount: '0.00' }
}

export function initialAllowance(policy: ExpensePolicy, entered?: Partial<AllowanceForm>): AllowanceForm {
  const claim = initialClaim(policy, entered)
  return {
    travel_from: '',
    travel_to: '',
    date_from: '',
    date_to: '',
    amount: '0.00',
    ...entered,
    ...claim,
    ...chooseCurrency(policy, claim.currency),
  }
}
