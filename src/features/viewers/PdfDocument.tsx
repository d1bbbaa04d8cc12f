import { useState } from 'react'

import { PdfView } from '../../platform/PdfView'
import { t } from '../../texts/translator'
import { LoadFailure } from '../../ui/LoadFailure'

/** A PDF file, or the chance to try again when it can't be fetched. */
export function PdfDocument({ source }: { source: string }) {
  const [hasFailed, setHasFailed] = useState(false)
  return hasFailed ? (
    <LoadFailure message={t('common.please_retry')} onRetry={() => setHasFailed(false)} />
  ) : (
    <PdfView source={source} onError={() => setHasFailed(true)} />
  )
}
