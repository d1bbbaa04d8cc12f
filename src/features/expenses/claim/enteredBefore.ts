import { day } from '../../../api/readers'
import { rulesOf } from '../generations'
import { currencyOf, type ExpenseClaim } from '../requests/ExpenseClaim'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { ClaimForm } from './ClaimForm'
import { type ApprovedTravelRequest, renewTravelRequest } from './SelectedTravelRequest'

/** What the form of a claim that is sent again starts with. `offered` are the trips that it can be linked to. */
export type EnteredBefore<Form extends ClaimForm> = (
  claim: ExpenseClaim,
  policy: ExpensePolicy,
  offered?: ApprovedTravelRequest[],
) => Partial<Form>

/** What it starts with whatever its kind: all but its files, which are chosen anew, and its trip, which `tripBefore` finds. */
export const enteredBefore = (claim: ExpenseClaim): Partial<ClaimForm> =>
  ({
    currency: currencyOf(claim),
    is_sst: claim.is_sst,
    receipt_number: claim.receipt_number,
    merchant_name: claim.merchant_name,
    description: claim.description,
    extra_fields: claim.extra_fields,
  }) satisfies Record<Exclude<keyof ClaimForm, 'attachments' | 'selectedTravelRequest'>, unknown>

/** The approved trip to which a journey or stay was linked, where it isn't to be chosen anew. */
export const tripBefore = (claim: ExpenseClaim, policy: ExpensePolicy, offered?: ApprovedTravelRequest[]) =>
  claim.travel_request_id && rulesOf(policy).keepsTrip
    ? renewTravelRequest(
        {
          id: claim.travel_request_id,
          name: claim.travel_request_code,
          travel_location: claim.travel_to,
          start: day(claim.date_from),
          end: day(claim.date_to),
          total_official_dates: [],
        },
        offered,
      )
    : undefined
