import { open } from '../../platform/navigation'
import { openDocument } from '../../ui/openDocument'
import type { StoredAttachment } from '../../ui/StoredAttachments'

/** The application shows PDF files itself; others open in whatever the phone has for them. */
export function openCaseDocument(attachment: StoredAttachment): void | Promise<void> {
  if (attachment.file_extension?.toLowerCase() !== 'pdf') return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}
