import { useEffect, useState } from 'react'
import { ActivityIndicator, Image } from 'react-native'

import { t } from '../texts/translator'
import { colors } from './colors'
import { LoadFailure } from './LoadFailure'
import { width } from './windowSize'
import { ZoomablePicture } from './ZoomablePicture'

/** A picture from the net. One that is wider than the screen is shown whole, a smaller one fills the space. */
export function AutoSizeImageView({ source }: { source: string }) {
  const [pictureWidth, setPictureWidth] = useState<number | 'unknown'>()

  useEffect(() => {
    if (pictureWidth === undefined) Image.getSize(source, setPictureWidth, () => setPictureWidth('unknown'))
  }, [source, pictureWidth])

  if (pictureWidth === undefined) {
    return <ActivityIndicator size="large" color={colors.velmoraOrange} style={{ flex: 1 }} />
  }
  if (pictureWidth === 'unknown') {
    return <LoadFailure message={t('common.please_retry')} onRetry={() => setPictureWidth(undefined)} />
  }
  return <ZoomablePicture uri={source} resizeMode={pictureWidth > width ? 'contain' : 'cover'} />
}
