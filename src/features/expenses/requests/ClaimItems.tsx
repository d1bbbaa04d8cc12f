import { AttachmentsItem } from '../../../requests/AttachmentsItem'
import { t } from '../../../texts/translator'
import { colors } from '../../../ui/colors'
import { SummaryItem } from '../../../ui/SummaryItem'
import { type Currency, hasSst } from '../Currency'
import type { ExpenseClaim } from './ExpenseClaim'
import { TextItem } from './TextItem'

interface Props {
  claim: ExpenseClaim
}

export const ExpenseTypeItem = ({ claim }: Props) => (
  <SummaryItem
    heading={t('expense.expense_form_labels.expense_type')}
    content={claim.display_name}
    contentColor={colors.velmoraFontBlue}
  />
)

/** What the company asks for besides. */
export const ExtraItems = ({ claim }: Props) =>
  claim.extra_fields.map(({ name, value }, index) => <TextItem key={index} heading={name} text={value} />)

/** Whether the amount includes the sales and service tax, where that was asked. */
export const SstItem = ({ claim: { is_sst }, currency }: Props & { currency?: Currency }) =>
  hasSst(currency) && is_sst !== undefined ? (
    <SummaryItem heading={t('expense.expense_form_labels.is_sst')} content={is_sst ? 'Yes' : 'No'} />
  ) : null

/** The description and the attachments, with which every claim ends. */
export const EndItems = ({ claim: { description, attachments } }: Props) => (
  <>
    <SummaryItem heading={t('common.description')} content={description || t('common.no_description')} />
    <AttachmentsItem attachments={attachments} />
  </>
)
