import { StyleSheet } from 'react-native'

import { t } from '../texts/translator'
import { colors } from './colors'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

/** Closes a page that fills the screen and has no header. */
export const CloseCross = ({ onPress }: { onPress: () => void }) => (
  <Touchable role="button" aria-label={t('common.close')} onPress={onPress} style={styles.cross}>
    <Icons name="cancel" size={30} color={colors.velmoraBlack} />
  </Touchable>
)

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 0,
    right: 8,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    // Above the loading overlay: a page that never comes can be left.
    zIndex: 6,
    elevation: 7,
  },
})
