import { useEffect, useState } from 'react'
import { Image } from 'react-native'

import { Spinner } from './Spinner'
import { width } from './windowSize'
import { ZoomablePicture } from './ZoomablePicture'

interface Props {
  source: string
  label?: string
  onShown?: () => void
}

/** A picture from the net. A small one fills the space; one that is wider than the screen, or can't be measured, is shown whole. */
export function AutoSizeImageView({ source, ...props }: Props) {
  const [pictureWidth, setPictureWidth] = useState<number>()

  useEffect(() => {
    Image.getSize(source, setPictureWidth, () => setPictureWidth(Infinity))
  }, [source])

  if (pictureWidth === undefined) {
    return <Spinner size="large" style={{ flex: 1 }} />
  }
  return <ZoomablePicture {...props} uri={source} resizeMode={pictureWidth > width ? 'contain' : 'cover'} />
}
