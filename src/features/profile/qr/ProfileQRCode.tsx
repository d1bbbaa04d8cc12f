import QRCode from 'react-native-qrcode-svg'
import { bugsnagNotify } from '../../../platform/crashReports'
import type Svg from 'react-native-svg'

interface Props {
  content: string
  size: number
  /** The user's photo, which stands in the middle; a drawn head without one. */
  photo?: string
  photoSize: number
  /** Given the drawing, for whoever makes a picture of it. */
  onDraw?: (drawing: Svg | null) => void
}

/** A QR code with a photo in it. Only these screens need its library: they load it with `lazily`. */
export default function ProfileQRCode({ content, size, photo, photoSize, onDraw }: Props) {
  return (
    <QRCode
      value={content}
      size={size}
      logo={photo ? { uri: photo } : require('../../../resources/assets/placeholder-profile.png')}
      logoSize={photoSize}
      logoBorderRadius={20}
      logoBackgroundColor="white"
      getRef={onDraw}
      onError={bugsnagNotify}
      // Cameras need a white margin, wherever the picture is sent to.
      quietZone={8}
    />
  )
}
