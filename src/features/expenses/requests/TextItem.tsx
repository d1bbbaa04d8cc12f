import { t } from '../../../texts/translator'
import { SummaryItem } from '../../../ui/SummaryItem'

/** What was typed into a field that may have been left empty. */
export const TextItem = ({ heading, text }: { heading: string; text?: string }) => (
  <SummaryItem heading={heading} content={text || t('common.none')} />
)
