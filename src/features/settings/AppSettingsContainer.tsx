/*
 * Lists the settings for security, notifications and language in titled sections. The rows for the
 * password and for email lead to scenes of their own, while the biometric switch and the choice of
 * language work in place. The switch takes its state, its busy mark and its handler from
 * useBiometricSwitch. A picked language is first stored and then dispatched, and the row and the
 * sheet both show the one derived from the translator's locale.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { languageActionExecute } from '../../actions/language'
import { useAppDispatch } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, reset } from '../../platform/navigation'
import { storage } from '../../platform/storage'
import { type Locale, t, Translator } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { type Option, OptionSheet } from '../../ui/OptionSheet'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SettingsRow } from './SettingsRow'
import { useBiometricSwitch } from './useBiometricSwitch'

/** Each language names itself. */
const languages: Option<Locale>[] = [
  { value: 'en', label: 'English' },
  { value: 'ms', label: 'Bahasa Malaysia' },
]

/**
 * Going back resets navigation to 'navigationBar' instead of closing this scene alone.
 */
export default function AppSettingsContainer() {
  const dispatch = useAppDispatch()
  // The row for biometrics is left out until the hook has found them available, so it may appear
  // shortly after the rest of the screen.
  const biometricSwitch = useBiometricSwitch()
  const [isChoosingLanguage, setIsChoosingLanguage] = useState(false)
  // Reduces the locale to one of the two offered values: 'ms' and 'ms-MY' both give 'ms', and
  // everything else gives 'en'. Without this a locale with a region would match no option, and the
  // row's title would be empty.
  const language = Translator.locale.startsWith('ms') ? 'ms' : 'en'

  async function choose(locale: Locale) {
    // The event names Malay 'bm' although the locale is 'ms', so picking it logs
    // 'click_app_settings_languages_bm'.
    firebaseLogEvent(`click_app_settings_languages_${locale === 'ms' ? 'bm' : 'en'}`)
    // The dispatch waits for the save. If saving fails, the language isn't switched, so the app
    // doesn't run in one that it hasn't stored.
    await storage.save('selected_locale', locale)
    dispatch(languageActionExecute(locale))
  }

  return (
    <ScreenLayout
      headerText={t('hamburger_menu.settings.app_settings')}
      onBack={() => reset('navigationBar')}
      backEvent="click_back_app_settings_screen"
      busy={biometricSwitch.busy}
      firebase={{
        sceneName: 'app_settings_screen',
        className: 'AppSettingsScreen',
        logEvent: 'view_app_settings_screen',
      }}
    >
      <ScrollView>
        <Section title={t('hamburger_menu.settings.security')}>
          <SettingsRow
            leftIconName="password"
            title={t('hamburger_menu.settings.change_password')}
            onPress={() => open('ChangePasswordContainer')}
          />
          {biometricSwitch.isAvailable ? (
            <SettingsRow
              leftIconName="fingerprint"
              title={t('hamburger_menu.settings.biometric')}
              toggle={{ value: biometricSwitch.isOn, onChange: biometricSwitch.toggle }}
            />
          ) : null}
        </Section>
        <Section title={t('hamburger_menu.settings.notifications')}>
          <SettingsRow
            leftIconName="mail"
            title={t('hamburger_menu.settings.email_settings')}
            onPress={() => open('EmailSettingsContainer')}
          />
        </Section>
        <Section title={t('hamburger_menu.settings.languages')}>
          <SettingsRow
            leftIconName="icon-language-customize"
            title={languages.find(({ value }) => value === language)?.label ?? ''}
            onPress={() => {
              firebaseLogEvent('click_app_settings_languages')
              setIsChoosingLanguage(true)
            }}
          />
        </Section>
      </ScrollView>
      <OptionSheet
        visible={isChoosingLanguage}
        title={t('hamburger_menu.settings.language_settings')}
        options={languages}
        selected={language}
        onPick={choose}
        onDismiss={() => {
          // This handler alone sets the sheet to hidden; choosing a language doesn't touch that
          // state.
          firebaseLogEvent('click_app_settings_languages_close')
          setIsChoosingLanguage(false)
        }}
      />
    </ScreenLayout>
  )
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Heading textStyle={styles.section}>{title}</Heading>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: {
    paddingTop: 28,
    paddingBottom: 12,
    paddingHorizontal: 20,
    fontSize: 14,
    fontWeight: '600',
    color: colors.velmoraTextGrey,
  },
})
