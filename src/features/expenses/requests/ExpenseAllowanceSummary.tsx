import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { money } from '../amounts'
import { EndItems, ExpenseTypeItem, ExtraItems, SstItem } from './ClaimItems'
import { ClaimStanding } from './ClaimStanding'
import { ExpenseSummary } from './ExpenseSummary'
import { SummaryBlock } from './SummaryBlock'
import { SummaryValueRow } from './SummaryValueRow'
import { PlaceItems, ReceiptItems, TripItem } from './TravelItems'
import type { ClaimSummaryProps } from './useClaimCalls'

/** A claim of so much for each day or night. */
export default function ExpenseAllowanceSummary(props: ClaimSummaryProps) {
  return (
    <ExpenseSummary {...props}>
      {(claim) => {
        const [currency] = claim.currency
        const { duration, day_rate } = claim
        return (
          <>
            <ExpenseTypeItem claim={claim} />
            <ExtraItems claim={claim} />
            <ClaimStanding claim={claim} expense_request_type={props.expense_request_type} />
            <TripItem claim={claim} />
            <PlaceItems claim={claim} />
            <SummaryBlock>
              <SummaryValueRow heading={t('common.from')} content={convertApiDateTime(claim.date_from, 'D MMM YYYY')} />
              <SummaryValueRow heading={t('common.to')} content={convertApiDateTime(claim.date_to, 'D MMM YYYY')} />
            </SummaryBlock>
            <SummaryBlock>
              <SummaryValueRow
                heading={t('expense.expense_form_labels.duration')}
                content={[duration, t('common.day', { count: Number(duration) })].join(' ')}
              />
              <SummaryValueRow
                heading={t('expense.expense_form_labels.day_rates')}
                content={[day_rate, `/${t('common.day.one')}`].join(' ')}
              />
            </SummaryBlock>
            <SummaryBlock>
              <SummaryValueRow isBold heading={t('common.total')} content={money(currency, claim.total_amount)} />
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
