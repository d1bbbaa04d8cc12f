/*
 * Lays out a claim with a receipt inside the frame that the summaries of claims share, which hands
 * the claim to the child function. The receipt date was already read as a day, so it is put into
 * words directly. The travel request has a row only when its code isn't empty.
 */
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { SummaryItem } from '../../../ui/SummaryItem'
import { money } from '../amounts'
import { EndItems, ExpenseTypeItem, ExtraItems, SstItem } from './ClaimItems'
import { ClaimStanding } from './ClaimStanding'
import { ExpenseSummary } from './ExpenseSummary'
import { TextItem } from './TextItem'
import type { ClaimSummaryProps } from './useClaimCalls'

/** A claim with a receipt. */
export default function ExpenseGenericSummary(props: ClaimSummaryProps) {
  return (
    <ExpenseSummary {...props}>
      {(claim) => {
        // Undefined when the claim has no currency. The receipt number and the merchant, by
        // contrast, go to their items even when undefined, which means that they weren't asked
        // for, while "" means left empty.
        const [currency] = claim.currency
        return (
          <>
            <ExpenseTypeItem claim={claim} />
            <SummaryItem
              heading={t('expense.expense_form_labels.receipt_date')}
              content={writeInWords(claim.receipt_date, 'D MMM YYYY')}
            />
            {claim.travel_request_code ? (
              <SummaryItem
                heading={t('expense.expense_form_labels.travel_request')}
                content={claim.travel_request_code}
              />
            ) : null}
            <TextItem heading={t('expense.expense_form_labels.receipt_number')} text={claim.receipt_number} />
            <ClaimStanding claim={claim} expense_request_type={props.expense_request_type} />
            <TextItem heading={t('expense.expense_form_labels.merchant_name')} text={claim.merchant_name} />
            <ExtraItems claim={claim} />
            <SummaryItem
              heading={t('expense.expense_form_labels.amount')}
              content={money(currency, claim.expense_total_amount)}
            />
            <SstItem claim={claim} currency={currency} />
            <EndItems claim={claim} />
          </>
        )
      }}
    </ExpenseSummary>
  )
}
