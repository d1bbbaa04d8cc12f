/*
 * Puts a data URI prefix before the base64 text, so Picture gets the image itself instead of an
 * address.
 */
import type { ImageStyle, StyleProp } from 'react-native'

import { Picture } from './Picture'

interface Props {
  /** The picture as base64 PNG data. */
  logo: string
  style: StyleProp<ImageStyle>
}

export function CompanyLogo({ logo, style }: Props) {
  return <Picture source={`data:image/png;base64,${logo}`} style={style} />
}
