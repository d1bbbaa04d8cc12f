/*
 * Draws a card with a picture and two lines of text; pressing it starts an e-mail to the support
 * address with the subject filled in.
 */
import { Image, StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { AppConfig } from '../../platform/configuration'
import { bugsnagNotify } from '../../platform/crashReports'
import { openLink } from '../../platform/links'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Touchable } from '../../ui/Touchable'

/**
 * Logs the press before trying the link, so it counts even where no application can take the
 * e-mail.
 */
async function sendSupportEmail() {
  firebaseLogEvent('click_send_your_feedback')
  // The subject is translated text and must be encoded: "Help & ideas" becomes
  // "Help%20%26%20ideas". A bare "&" would end the subject there and start another field of the
  // link.
  const address = `mailto:${AppConfig.SUPPORT_EMAIL}?subject=${encodeURIComponent(t('home.support.subject'))}`
  if (!(await openLink(address))) bugsnagNotify(new Error('No application can write an e-mail'))
}

/** Invites the user to write to us. The home tab has no place for it at present. */
export const FeedbackCard = () => (
  <Touchable role="button" onPress={sendSupportEmail} style={styles.card}>
    <Image source={require('../../resources/assets/feedback.png')} resizeMode="contain" style={styles.picture} alt="" />
    <View style={styles.texts}>
      <AppText textStyle={styles.title}>{t('home.progress.title')}</AppText>
      <View style={styles.more}>
        <AppText textStyle={styles.text}>{t('home.progress.subtitle')}</AppText>
        <Icons name="arrow-right" size={10} color={colors.velmoraWhite} />
      </View>
    </View>
  </Touchable>
)

/**
 * The plain `backgroundColor` shows wherever the gradient isn't drawn. With `alignItems:
 * 'flex-end'` the picture, 115 high in a card of 124, stands on the lower edge with 9 above it,
 * while `texts` centres itself.
 */
const styles = StyleSheet.create({
  card: {
    height: 124,
    flexDirection: 'row',
    alignItems: 'flex-end',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: colors.velmoraFontBlue,
    experimental_backgroundImage: 'linear-gradient(to right, #459BE5, #2DBEFA)',
  },
  picture: { width: 115, height: 115 },
  texts: { flex: 1, alignSelf: 'center', gap: 8, padding: 12 },
  title: { fontSize: 14, lineHeight: 19, fontWeight: '700', color: colors.velmoraWhite },
  more: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontSize: 12, color: colors.velmoraWhite },
})
