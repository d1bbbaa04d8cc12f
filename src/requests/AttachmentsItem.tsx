import { t } from '../texts/translator'
import type { StoredAttachment } from '../ui/StoredAttachment'
import { StoredAttachments } from '../ui/StoredAttachments'
import { SummaryItem } from '../ui/SummaryItem'

interface Props {
  heading?: string
  attachments?: StoredAttachment[]
  /** Where documents open, unless in the phone's own viewer. */
  onOpenDocument?: (attachment: StoredAttachment) => void | Promise<void>
}

/** The files that came with a request, in its summary. */
export const AttachmentsItem = ({ heading = t('common.attachments'), attachments = [], onOpenDocument }: Props) => (
  <SummaryItem heading={heading} content={attachments.length === 0 ? t('common.none') : undefined}>
    <StoredAttachments attachments={attachments} onOpenDocument={onOpenDocument} />
  </SummaryItem>
)
