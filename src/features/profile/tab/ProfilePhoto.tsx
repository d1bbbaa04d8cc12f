import { StyleSheet } from 'react-native'

import { colors } from '../../../ui/colors'
import { PersonPhoto } from '../../../ui/PersonPhoto'

/** The side of the photo, which is round. */
export const PHOTO = 66

/** The user's own, on the coloured header. */
export const ProfilePhoto = ({ uri }: { uri: string }) => (
  <PersonPhoto uri={uri} size={PHOTO} mayBeLate style={styles.border} />
)

const styles = StyleSheet.create({ border: { borderWidth: 2, borderColor: colors.velmoraWhite } })
