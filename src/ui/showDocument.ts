import { text } from '../api/readers'
import { fileKindOf } from '../platform/fileKindOf'
import { current, open, refresh } from '../platform/navigation'
import { fileAt } from './FileFrame'
import { nameOf, openDocument } from './openDocument'
import type { StoredAttachment } from './StoredAttachment'

/** The application shows PDF files itself; others open in whatever the phone has for them. */
export function showDocument(attachment: StoredAttachment): void | Promise<void> {
  if (fileKindOf(nameOf(attachment)) !== 'pdf') return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}

/** For a record that was loaded anew: the file of it that is open above it lies at another address now. */
export function renewDocument(attachments: StoredAttachment[]): void {
  const viewer = current()
  if (viewer?.scene !== 'PDFViewContainer') return
  const known = text(Object(viewer.props).view_document)
  const renewed = attachments.find(({ file }) => file !== known && fileAt(file) === fileAt(known))
  if (renewed) refresh({ view_document: renewed.file }, viewer)
}
