import { useEffect, useRef } from 'react'

import { fileKindOf } from '../platform/fileKindOf'
import { current, open, refresh } from '../platform/navigation'
import { attachmentName } from './fileNames'
import { openDocument } from './openDocument'
import type { StoredAttachment } from './StoredAttachment'

/** The application shows PDF files itself; others open in whatever the phone has for them. */
function showDocument(attachment: StoredAttachment): void | Promise<void> {
  if (fileKindOf(attachmentName(attachment)) !== 'pdf') return openDocument(attachment)
  open('PDFViewContainer', { view_document: attachment.file })
}

/** Opens one of a record's files. When the record is loaded anew, the file that is open above it learns its new address. */
export function useShowDocument(attachments: StoredAttachment[] = []) {
  const known = useRef(attachments)
  useEffect(() => {
    const { view_document } = Object(current()?.props)
    const renewed = attachments[known.current.findIndex(({ file }) => file === view_document)]
    if (renewed && renewed.file !== view_document) refresh({ view_document: renewed.file })
    known.current = attachments
  }, [attachments])
  return showDocument
}
