/*
 * Draws the top of the home tab: the menu button and a greeting, which gives way to a notice while
 * the device is offline. The colours and the offline state come from one hook, so they change
 * together.
 */
import { StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'
import { useHeaderColors } from '../../ui/useHeaderColors'

export function HomeHeader({ openDrawer }: { openDrawer: () => void }) {
  const { background, text, isOffline } = useHeaderColors()
  // Returns a string, so the header renders again when the name changes and not at every change of
  // the store.
  const username = useAppSelector(({ authReducer, myDetailsReducer }) => {
    // Once the profile is loaded, its preferred name counts, even if empty; until then the one
    // from signing in does. If that gives nothing, the first word of the full name is used: "First
    // Last" gives "First".
    const profile = myDetailsReducer.personalInfo.data
    const preferred = profile ? profile.preferred_name : authReducer.preferredName
    return preferred || authReducer.name.split(' ')[0] || ''
  })
  // The `replace` strips the spaces around the first line break of the greeting, so "Hello \n
  // First" becomes "Hello\nFirst". Offline the text is a notice and loses its heading role.
  return (
    <View style={[styles.header, { backgroundColor: background }]}>
      <Touchable
        role="button"
        aria-label={t('accessibility.menu')}
        testID="home_hamburger_button"
        style={styles.menu}
        onPress={() => {
          firebaseLogEvent('click_menu_open')
          openDrawer()
        }}
      >
        <Icons name="hamburger" size={16} color={colors.velmoraBlack} />
      </Touchable>
      <AppText
        role={isOffline ? undefined : 'heading'}
        numberOfLines={3}
        textStyle={[styles.greeting, { color: text }]}
      >
        {isOffline ? t('common.noInternet') : t('home.greetings', { username }).replace(/ *\n */, '\n')}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    minHeight: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  menu: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.velmoraWhite,
  },
  greeting: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: '700' },
})
