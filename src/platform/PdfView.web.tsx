import { t } from '../texts/translator'

/** The browser's own viewer, which also says itself what went wrong. */
export const PdfView = ({ source }: { source: string }) => (
  <iframe src={source} title={t('common.document')} style={{ flex: 1, width: '100%', border: 0 }} />
)
