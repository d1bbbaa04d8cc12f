/*
 * Shows one PDF under a fixed title. The address is a prop that the screen can't replace itself,
 * so a retry calls renewAddresses.
 */
import { renewAddresses } from '../../api/recordChanges'
import { t } from '../../texts/translator'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { ServerFile } from '../../ui/ServerFile'

/** The PDF file at an address. */
export default function PDFViewContainer({ view_document }: { view_document: string }) {
  return (
    <ScreenLayout headerText={t('common.document')}>
      <ServerFile viewer="pdf" source={view_document} onRetry={renewAddresses} />
    </ScreenLayout>
  )
}
