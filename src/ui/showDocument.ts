import { fileKindOf } from '../platform/fileKindOf'
import { open } from '../platform/navigation'
import { nameOf, openDocument } from './openDocument'
import type { StoredAttachment } from './StoredAttachment'

/** The application shows PDF files itself; others open in whatever the phone has for them. */
export function showDocument(attachment: StoredAttachment): void | Promise<void> {
  if (fileKindOf(nameOf(attachment)) !== 'pdf') return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}
