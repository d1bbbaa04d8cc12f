import { t } from '../../texts/translator'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { PdfDocument } from '../../ui/PdfDocument'

/** The PDF file at an address. */
export default function PDFViewContainer({ view_document }: { view_document: string }) {
  return (
    <ScreenLayout headerText={t('common.document')}>
      <PdfDocument source={view_document} />
    </ScreenLayout>
  )
}
