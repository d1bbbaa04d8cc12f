import { open } from '../../platform/navigation'
import { extensionOf } from '../../ui/attachments'
import { nameOf, openDocument } from '../../ui/openDocument'
import type { StoredAttachment } from '../../ui/StoredAttachment'

/** The application shows PDF files itself; others open in whatever the phone has for them. */
export function openCaseDocument(attachment: StoredAttachment): void | Promise<void> {
  if (extensionOf(nameOf(attachment)) !== 'pdf') return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}
