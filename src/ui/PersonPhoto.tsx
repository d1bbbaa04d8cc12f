import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

import { colors } from './colors'
import { useFailedPicture } from './useFailedPicture'

interface Props {
  uri?: string | null
  /** The diameter. */
  size: number
  /** The server may still be storing it: it is asked for again. */
  mayBeLate?: boolean
  style?: StyleProp<ImageStyle>
}

/** Somebody's photo; a drawn head for one that is missing or can't be loaded. */
export function PersonPhoto({ uri, size, mayBeLate, style }: Props) {
  const { hasFailed, onError } = useFailedPicture(uri ?? undefined, mayBeLate)
  return (
    <Image
      source={uri && !hasFailed ? { uri } : require('../resources/assets/placeholder-profile.png')}
      onError={onError}
      resizeMode="cover"
      style={[styles.photo, { width: size, height: size, borderRadius: size / 2 }, style]}
      alt=""
    />
  )
}

const styles = StyleSheet.create({ photo: { backgroundColor: colors.velmoraProfileImgGrey } })
