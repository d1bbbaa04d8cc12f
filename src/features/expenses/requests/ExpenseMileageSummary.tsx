/*
 * Lays out a mileage claim inside the frame that all claim kinds share. `ExpenseSummary` gets the
 * props whole and calls the function given as its child only once a claim has loaded, so the code
 * in there can read the claim without checks for a missing one. The blocks run from what the claim
 * is and where it went, through the distance and its breakdown, to the sums, and end with tax,
 * receipt and remarks. The amounts shown as sums come from the claim as they are; nothing is added
 * up here.
 */
import { isTeam } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { SummaryItem } from '../../../ui/SummaryItem'
import { money } from '../amounts'
import { FormValueRow } from '../claim/FormValueRow'
import { rulesOf } from '../generations'
import { MileageBreakdown } from '../mileage/MileageBreakdown'
import { EndItems, ExpenseTypeItem, ExtraItems, SstItem } from './ClaimItems'
import { ClaimStanding } from './ClaimStanding'
import { currencyOf, type ExpenseClaim } from './ExpenseClaim'
import { ExpenseSummary } from './ExpenseSummary'
import { SummaryBlock } from './SummaryBlock'
import { TextItem } from './TextItem'
import { PlaceItems, ReceiptItems, TripItem } from './TravelItems'
import type { ClaimSummaryProps } from './useClaimCalls'

/** A claim for a distance that was driven. */
export default function ExpenseMileageSummary(props: ClaimSummaryProps) {
  const { expense_request_type } = props
  return (
    <ExpenseSummary {...props}>
      {(claim) => {
        // The sub-total, the grand total, the tax item and the breakdown share this currency. Toll
        // and parking pass undefined to `money` instead.
        const currency = currencyOf(claim)
        // Rounded once, as text, and used twice: the row shows the text, and the breakdown gets
        // the same text turned back into a number. A distance of 12.34 gives "12.3" and then 12.3,
        // so both work from one figure; 12 is shown as "12.0" and handed on as 12.
        const distance = claim.distance.toFixed(1)
        // In the journey for the breakdown, `distance` and `currency` must follow the spread of
        // the claim, or the claim's own unrounded distance would win. The remarks are left out
        // only for a team claim that is still editable; elsewhere an empty remark is written as
        // "none".
        return (
          <>
            <ExpenseTypeItem claim={claim} />
            <ExtraItems claim={claim} />
            <PlaceItems claim={claim} hasOrigin={rulesOf(props).namesOriginOfTrip} />
            <DateItems claim={claim} />
            <ClaimStanding claim={claim} expense_request_type={expense_request_type} />
            <TripItem claim={claim} />
            <SummaryBlock>
              <FormValueRow
                title={t('expense.expense_form_labels.distance')}
                value={[distance, claim.distance_unit].join(' ')}
              />
              {claim.vehicle?.vehicle_type ? (
                <FormValueRow
                  title={t('expense.expense_form_labels.vehicle_type')}
                  value={claim.vehicle.vehicle_type}
                />
              ) : null}
              <MileageBreakdown journey={{ ...claim, distance: Number(distance), currency }} />
            </SummaryBlock>
            <SummaryBlock>
              <FormValueRow
                isSum
                title={t('expense.expense_form_labels.sub_total')}
                value={money(currency, claim.sub_total)}
              />
              <FormValueRow title={t('expense.expense_form_labels.toll')} value={money(undefined, claim.toll_amount)} />
              <FormValueRow
                title={t('expense.expense_form_labels.parking')}
                value={money(undefined, claim.parking_amount)}
              />
            </SummaryBlock>
            <SummaryBlock>
              <FormValueRow
                isSum
                title={t('expense.expense_form_labels.grand_total')}
                value={money(currency, claim.total_amount)}
              />
            </SummaryBlock>
            <SummaryBlock>
              <SstItem claim={claim} currency={currency} />
              <ReceiptItems claim={claim} />
              <EndItems claim={claim} />
              {isTeam(expense_request_type) && claim.is_editable ? null : (
                <TextItem heading={t('common.remarks')} text={claim.remarks} />
              )}
            </SummaryBlock>
          </>
        )
      }}
    </ExpenseSummary>
  )
}

/** The days as the server writes them. */
const DateItems = ({ claim: { date_from, date_to } }: { claim: ExpenseClaim }) =>
  date_from && date_to ? (
    <>
      <SummaryItem heading={t('expense.expense_form_labels.travel_date_from')} content={date_from} />
      <SummaryItem heading={t('expense.expense_form_labels.travel_date_to')} content={date_to} />
    </>
  ) : (
    <SummaryItem heading={t('expense.expense_form_labels.travel_date')} content={date_from} />
  )
