import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

import { colors } from './colors'
import { Picture } from './Picture'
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
    <Picture
      source={uri && !hasFailed ? uri : require('../resources/assets/placeholder-profile.png')}
      onError={onError}
      resizeMode="cover"
      size={size}
      style={[styles.photo, { borderRadius: size / 2 }, style]}
    />
  )
}

const styles = StyleSheet.create({ photo: { backgroundColor: colors.velmoraProfileImgGrey } })
