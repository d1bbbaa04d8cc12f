import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Viewer } from '../platform/fileKindOf'
import { PdfView, type PdfViewProps } from '../platform/PdfView'
import { withoutQuery } from '../platform/withoutQuery'
import { t } from '../texts/translator'
import { AutoSizeImageView } from './AutoSizeImageView'
import { colors } from './colors'
import { EmbeddedWebView } from './EmbeddedWebView'
import { LoadFailure } from './LoadFailure'

interface Props {
  viewer: Viewer
  /** Where the file lies, as was last heard. */
  source: string
  /** What it is, for those who can't see it. */
  label?: string
  onShown?: () => void
  /** Asks for its address anew: one is valid for a time only. */
  onRetry?: () => void
  Pdf?: ComponentType<Pick<PdfViewProps, 'source' | 'onShown' | 'onFail'>>
}

/**
 * A file that the server keeps, of any kind that the application itself can show, or the offer to try again. What shows
 * already isn't fetched anew when only its address is renewed; what has failed is.
 */
export function ServerFile({ viewer, source, label, onShown, onRetry, Pdf = PdfView }: Props) {
  const [address, setAddress] = useState(source)
  const [hasFailed, setHasFailed] = useState(false)
  if (source !== address && (hasFailed || withoutQuery(source) !== withoutQuery(address))) {
    setAddress(source)
    setHasFailed(false)
  }

  function retry() {
    setHasFailed(false)
    onRetry?.()
  }

  if (hasFailed) {
    return (
      <View style={styles.failure}>
        <LoadFailure message={t('common.please_retry')} onRetry={retry} />
      </View>
    )
  }
  const ends = { onShown, onFail: () => setHasFailed(true) }
  if (viewer === 'pdf') return <Pdf source={address} {...ends} />
  if (viewer === 'image') return <AutoSizeImageView source={address} label={label} {...ends} />
  return <EmbeddedWebView webViewSource={address} {...ends} />
}

const styles = StyleSheet.create({
  failure: { flex: 1, justifyContent: 'center', backgroundColor: colors.velmoraWhite },
})
