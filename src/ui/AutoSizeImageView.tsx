import { useEffect, useState } from 'react'
import { ActivityIndicator, Image } from 'react-native'

import { colors } from './colors'
import { width } from './windowSize'
import { ZoomablePicture } from './ZoomablePicture'

/** A picture from the net. A small one fills the space; one that is wider than the screen, or can't be measured, is shown whole. */
export function AutoSizeImageView({ source, label }: { source: string; label?: string }) {
  const [pictureWidth, setPictureWidth] = useState<number>()

  useEffect(() => {
    Image.getSize(source, setPictureWidth, () => setPictureWidth(Infinity))
  }, [source])

  if (pictureWidth === undefined) {
    return <ActivityIndicator size="large" color={colors.velmoraOrange} style={{ flex: 1 }} />
  }
  return <ZoomablePicture uri={source} label={label} resizeMode={pictureWidth > width ? 'contain' : 'cover'} />
}
