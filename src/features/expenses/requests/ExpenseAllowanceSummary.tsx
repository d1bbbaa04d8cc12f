/*
 * Lays out an allowance claim inside the frame that the summaries of claims share. The frame hands
 * the claim to the child function, which passes it on to the smaller items and writes the period,
 * the rate and the total itself. The dates are kept as the server writes them, so they go through
 * day before they are put into words.
 */
import { day } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { money } from '../amounts'
import { FormValueRow } from '../claim/FormValueRow'
import { EndItems, ExpenseTypeItem, ExtraItems, SstItem } from './ClaimItems'
import { ClaimStanding } from './ClaimStanding'
import { ExpenseSummary } from './ExpenseSummary'
import { SummaryBlock } from './SummaryBlock'
import { PlaceItems, ReceiptItems, TripItem } from './TravelItems'
import type { ClaimSummaryProps } from './useClaimCalls'

/** A claim of so much for each day or night. */
export default function ExpenseAllowanceSummary(props: ClaimSummaryProps) {
  return (
    <ExpenseSummary {...props}>
      {(claim) => {
        // Undefined when the claim has no currency. The amount and the tax item both receive the
        // same one, so they can't disagree.
        const [currency] = claim.currency
        // The day rate is text and is shown as it was read, without a currency: "50.00" becomes
        // "50.00 /" and the word for a day. Only the total goes through money.
        const { duration, day_rate } = claim
        return (
          <>
            <ExpenseTypeItem claim={claim} />
            <ExtraItems claim={claim} />
            <ClaimStanding claim={claim} expense_request_type={props.expense_request_type} />
            <TripItem claim={claim} />
            <PlaceItems claim={claim} />
            <SummaryBlock>
              <FormValueRow title={t('common.from')} value={writeInWords(day(claim.date_from), 'D MMM YYYY')} />
              <FormValueRow title={t('common.to')} value={writeInWords(day(claim.date_to), 'D MMM YYYY')} />
            </SummaryBlock>
            <SummaryBlock>
              <FormValueRow
                title={t('expense.expense_form_labels.duration')}
                value={[duration, t('common.day.other')].join(' ')}
              />
              <FormValueRow
                title={t('expense.expense_form_labels.day_rates')}
                value={[day_rate, `/${t('common.day.one')}`].join(' ')}
              />
            </SummaryBlock>
            <SummaryBlock>
              <FormValueRow isSum title={t('common.total')} value={money(currency, claim.total_amount)} />
            </SummaryBlock>
            <SummaryBlock>
              <SstItem claim={claim} currency={currency} />
              <ReceiptItems claim={claim} />
              <EndItems claim={claim} />
            </SummaryBlock>
          </>
        )
      }}
    </ExpenseSummary>
  )
}
