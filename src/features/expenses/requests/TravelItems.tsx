import { t } from '../../../texts/translator'
import { SummaryItem } from '../../../ui/SummaryItem'
import type { ExpenseClaim } from './ExpenseClaim'
import { TextItem } from './TextItem'

interface Props {
  claim: ExpenseClaim
}

interface PlaceProps extends Props {
  /** Also that of an approved trip. */
  hasOrigin?: boolean
}

/** Where a journey or stay was: two places where the policy asks for them, unless an approved trip says it all. */
export function PlaceItems({ claim, hasOrigin }: PlaceProps) {
  const { travel_from, travel_to, travel_request_id, travel_request_code } = claim
  const isSaid = !hasOrigin && Boolean(travel_request_id || travel_request_code)
  if (isSaid || !travel_from || !travel_to) {
    return <SummaryItem heading={t('expense.expense_form_labels.travel_location')} content={travel_to} />
  }
  return (
    <>
      <SummaryItem heading={t('expense.expense_form_labels.travel_from')} content={travel_from} />
      <SummaryItem heading={t('expense.expense_form_labels.travel_to')} content={travel_to} />
    </>
  )
}

/** The approved trip that a claim belongs to. */
export const TripItem = ({ claim: { travel_request_code } }: Props) =>
  travel_request_code ? (
    <SummaryItem heading={t('expense.expense_form_labels.tr_num')} content={travel_request_code} />
  ) : null

/** Who was paid, and the number of the receipt, where the server knows of them. */
export const ReceiptItems = ({ claim: { merchant_name, receipt_number } }: Props) => (
  <>
    {merchant_name !== undefined ? (
      <TextItem heading={t('expense.expense_form_labels.merchant')} text={merchant_name} />
    ) : null}
    {receipt_number !== undefined ? (
      <TextItem heading={t('expense.expense_form_labels.receipt_number')} text={receipt_number} />
    ) : null}
  </>
)
