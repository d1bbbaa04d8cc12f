import { Image, StyleSheet } from 'react-native'

import { colors } from '../../../ui/colors'
import { useFailedPicture } from '../../../ui/useFailedPicture'

/** The side of the photo, which is round. */
export const PHOTO = 66

/** The user's photo; a drawn head for one that is missing or can't be loaded. */
export function ProfilePhoto({ uri }: { uri: string }) {
  const { hasFailed, onError } = useFailedPicture(uri, true)
  return (
    <Image
      source={uri && !hasFailed ? { uri } : require('../../../resources/assets/placeholder-profile.png')}
      onError={onError}
      resizeMode="cover"
      style={styles.photo}
      alt=""
    />
  )
}

const styles = StyleSheet.create({
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderWidth: 2,
    borderColor: colors.velmoraWhite,
    borderRadius: PHOTO / 2,
    backgroundColor: colors.velmoraProfileImgGrey,
  },
})
