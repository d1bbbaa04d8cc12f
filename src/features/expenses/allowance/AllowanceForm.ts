import { isSame } from '../../../api/byValue'
import { day, number, record, text, type ValueOf } from '../../../api/readers'
import { amount } from '../amounts'
import { claimDrafts } from '../claim/claimDrafts'
import { claimFields, initialClaim } from '../claim/ClaimForm'
import { type EnteredBefore, enteredBefore, tripBefore } from '../claim/enteredBefore'
import type { Currency } from '../Currency'
import type { ExpensePolicy } from '../ExpensePolicy'
import { payableCurrency } from './allowanceRate'

/** What the form of an allowance claim holds. Its total isn't part of it: that follows from the rate. */
const allowanceForm = record({
  ...claimFields,
  /** Only where the policy asks for two places. */
  travel_from: text,
  travel_to: text,
  date_from: day,
  date_to: day,
  /** The days or nights claimed, where they are fewer than the dates give. */
  duration: number,
  /** Under a shadow limit, what is claimed. */
  amount,
})
export type AllowanceForm = ValueOf<typeof allowanceForm>

export const allowanceDrafts = claimDrafts('AllowanceExpenseSchema', allowanceForm)

export const allowanceEnteredBefore: EnteredBefore<AllowanceForm> = (claim, policy, offered) => ({
  ...enteredBefore(claim),
  selectedTravelRequest: tripBefore(claim, policy, offered),
  travel_from: claim.travel_from,
  travel_to: claim.travel_to,
  date_from: day(claim.date_from),
  date_to: day(claim.date_to),
  duration: Math.floor(claim.duration) || undefined,
  amount: amount(claim.total_amount),
})

/** Takes the wanted currency, or another in its place if it has no rate. What was typed before isn't meant in that one. */
export function chooseCurrency(policy: ExpensePolicy, wanted?: Currency, before = wanted): Partial<AllowanceForm> {
  const currency = payableCurrency(policy, wanted)
  const isMeant = [wanted, before].some((known) => isSame(known?.id, currency?.id))
  return isMeant ? { currency } : { currency, amount: '0.00' }
}

export function initialAllowance(policy: ExpensePolicy, entered: Partial<AllowanceForm> = {}): AllowanceForm {
  const form = initialClaim(policy, allowanceForm(entered))
  return { ...form, ...chooseCurrency(policy, form.currency) }
}
