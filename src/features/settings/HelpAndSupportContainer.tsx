/*
 * Shows a fixed page that announces help as coming soon, with a title, a picture and a
 * description. It loads nothing and keeps no state; only the header and the analytics names tie it
 * to the rest of the app.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'

export default function HelpAndSupportContainer() {
  return (
    <ScreenLayout
      headerText={t('hamburger_menu.help_and_support.title')}
      backEvent="click_back_help_screen"
      firebase={{ sceneName: 'help_screen', className: 'HelpScreen', logEvent: 'view_help_screen' }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <AppText textStyle={styles.title}>{t('hamburger_menu.help_and_support.coming_soon')}</AppText>
        <Picture source={require('../../resources/assets/Coming-Soon.png')} style={styles.picture} />
        <AppText textStyle={styles.text}>{t('hamburger_menu.help_and_support.description')}</AppText>
      </ScrollView>
    </ScreenLayout>
  )
}

/**
 * The growing content fills the screen, which is what lets a short page stand in the middle; a
 * longer one scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  title: { fontSize: 24, fontWeight: '700' },
  picture: { width: 228, height: 280 },
  text: { textAlign: 'center' },
})
