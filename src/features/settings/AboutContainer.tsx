/*
 * Shows the logo and a description, with a row of links below to the privacy policy and the terms.
 * The links come from a table, so a further page needs only a further entry there. Pressing one
 * logs the press and then opens the address as a web page in MediaViewContainer.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { AppConfig } from '../../platform/configuration'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { Picture } from '../../ui/Picture'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TextLink } from '../../ui/TextLink'

/**
 * The event serves as React key, as part of the logged name and as a parameter of the opened
 * scene, so it has to differ between entries. The constant assertion keeps the labels as literal
 * text keys instead of plain strings.
 */
const pages = [
  { event: 'privacy_policy', label: 'common.privacy', address: AppConfig.PRIVACY_POLICY },
  { event: 'terms_of_use', label: 'common.terms', address: AppConfig.TERMS },
] as const

export default function AboutContainer() {
  return (
    <ScreenLayout
      headerText={t('drawer.about')}
      backEvent="click_back_about_screen"
      firebase={{ sceneName: 'about_screen', className: 'AboutScreen', logEvent: 'view_about_screen' }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Picture source={require('../../resources/assets/logo.png')} size={200} label="Tavlo" />
        <AppText textStyle={styles.text}>{t('hamburger_menu.about.description')}</AppText>
      </ScrollView>
      <View style={styles.links}>
        {pages.map(({ event, label, address }) => (
          <TextLink
            key={event}
            text={t(label)}
            onPress={() => {
              // The entry for the privacy policy gives 'click_privacy_policy_about'.
              firebaseLogEvent(`click_${event}_about`)
              open('MediaViewContainer', { event, headerText: t(label), media_type: 'web', media_link: address })
            }}
          />
        ))}
      </View>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center', lineHeight: 24 },
  links: { flexDirection: 'row', justifyContent: 'space-evenly', padding: 16 },
})
