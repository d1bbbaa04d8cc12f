import { Image, type StyleProp, type ImageStyle } from 'react-native'

interface Props {
  /** The picture as base64 PNG data. */
  logo: string
  style: StyleProp<ImageStyle>
}

export function CompanyLogo({ logo, style }: Props) {
  return <Image source={{ uri: `data:image/png;base64,${logo}` }} resizeMode="contain" style={style} alt="" />
}
