import { useState } from 'react'

import { PdfView } from '../platform/PdfView'
import { t } from '../texts/translator'
import { LoadFailure } from './LoadFailure'

interface Props {
  source: string
  password?: string
  /** The file wants a password, or another one. Without it such a file can't be shown. */
  onPassword?: () => void
  onShown?: () => void
}

/** A PDF file, or the chance to try again when it can't be fetched. */
export function PdfDocument(props: Props) {
  const [hasFailed, setHasFailed] = useState(false)
  return hasFailed ? (
    <LoadFailure message={t('common.please_retry')} onRetry={() => setHasFailed(false)} />
  ) : (
    <PdfView {...props} onError={() => setHasFailed(true)} />
  )
}
