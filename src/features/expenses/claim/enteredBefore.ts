import { currencyOf, type ExpenseClaim } from '../requests/ExpenseClaim'
import type { ClaimForm } from './ClaimForm'

/** What a claim that is sent again starts with, whatever its kind. Its files and its travel request are chosen anew. */
export const enteredBefore = (claim: ExpenseClaim): Partial<ClaimForm> => ({
  currency: currencyOf(claim),
  is_sst: claim.is_sst,
  receipt_number: claim.receipt_number,
  merchant_name: claim.merchant_name,
  description: claim.description,
  extra_fields: claim.extra_fields,
})
