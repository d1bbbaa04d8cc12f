import { t } from '../texts/translator'
import type { PdfViewProps } from './PdfView'

/** The browser's own viewer. An error that the server sent in place of the file is a page that can be looked into. */
export const PdfView = ({ source, onError }: PdfViewProps) => (
  <iframe
    src={source}
    title={t('common.document')}
    onLoad={({ currentTarget: { contentDocument } }) => {
      if (contentDocument && contentDocument.contentType !== 'application/pdf') onError()
    }}
    style={{ flex: 1, width: '100%', border: 0 }}
  />
)
