/*
 * Draws the side menu: who is signed in, a list of entries and the version, with the company's
 * logo and a credit line when branding applies. Each entry logs an analytics event and then opens
 * a scene, asks a question or hands over to the parent. Where help and feedback lead is decided at
 * the moment of the tap, from the stored modules and from the user's answer. Logging out is left
 * to the parent through `onLogOut`.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { knownModules } from '../features/home/homeTiles'
import { firebaseLogEvent } from '../platform/analytics'
import { AppConfig } from '../platform/configuration'
import { openLink } from '../platform/links'
import { open } from '../platform/navigation'
import { storage } from '../platform/storage'
import { useAppSelector } from '../reducers/store'
import { storePage } from '../reducers/versionReducer'
import { type TextKey, t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { CompanyLogo } from '../ui/CompanyLogo'
import { notify, warn } from '../ui/dialogs'
import type { Glyph } from '../ui/glyphs'
import { Icons } from '../ui/Icons'
import { Picture } from '../ui/Picture'
import { Touchable } from '../ui/Touchable'
import { useBranding } from '../ui/useBranding'
import { useIsBranded } from '../ui/useIsBranded'
import { useScreenView } from '../ui/useScreenView'

interface MenuEntry {
  iconName: Glyph
  label: TextKey
  onPress: () => void
}

export function MenuScreen({ onLogOut }: { onLogOut: () => void }) {
  const { name, username } = useAppSelector((state) => state.authReducer)
  const branding = useBranding()
  const isBranded = useIsBranded()
  const storeAddress = useAppSelector((state) => storePage(state.versionReducer))

  useScreenView({ sceneName: 'menu_screen', className: 'MenuScreen', logEvent: 'view_menu_screen' })

  function visit(scene: 'AppSettingsContainer' | 'AboutContainer', event: string) {
    firebaseLogEvent(event)
    open(scene)
  }

  // Picks the help scene from the modules kept in storage, read anew at each tap, so a change in
  // them counts without drawing the menu again.
  async function askForHelp() {
    // The home tab shows these, too, whether or not the server has answered.
    const { modules } = knownModules(await storage.get('known_modules'))
    // The module must be active as well as present: one named case_management with `active` false
    // still leads to HelpAndSupportContainer.
    const hasHelpdesk = modules.some(({ active, config_name }) => active && config_name === 'case_management')
    firebaseLogEvent(hasHelpdesk ? 'click_help_redirect_case_management_menu' : 'click_help_menu')
    open(hasHelpdesk ? 'CaseManagementHomeContainer' : 'HelpAndSupportContainer')
  }

  // Sends the user to the store page or to the feedback form, depending on the answer to one
  // question.
  async function askForFeedback() {
    firebaseLogEvent('click_feedback_menu')
    // A refusal ends here with the form; only agreement goes on to the store.
    if (!(await warn(t('home.feedback')))) {
      firebaseLogEvent('click_no_feedback')
      return open('FeedbackForm')
    }
    firebaseLogEvent('click_yes_feedback')
    // `openLink` tells by its result whether the page opened, and a falsy one brings the notice.
    // It is tried only when the store state yields an address.
    if (storeAddress && !(await openLink(storeAddress))) await notify(t('profile.error_alert'))
  }

  // Asks nothing itself: the question whether the user is sure belongs to the `onLogOut` that
  // NavBarContainer passes in.
  function leave() {
    firebaseLogEvent('click_logout_menu')
    onLogOut()
  }

  // Drawn in this order. The label also serves as the React key, so no two entries may share one.
  const entries: MenuEntry[] = [
    {
      iconName: 'icon-settings-4-line',
      label: 'drawer.app_settings',
      onPress: () => visit('AppSettingsContainer', 'click_app_settings_menu'),
    },
    { iconName: 'icon-question-line', label: 'drawer.help_and_support', onPress: () => void askForHelp() },
    {
      iconName: 'icon-information-line1',
      label: 'drawer.about',
      onPress: () => visit('AboutContainer', 'click_about_menu'),
    },
    { iconName: 'icon-feedback-line', label: 'drawer.feedback', onPress: () => void askForFeedback() },
    { iconName: 'logout', label: 'drawer.log_out', onPress: leave },
  ]

  return (
    <ScrollView contentContainerStyle={styles.menu}>
      {isBranded && branding?.logo ? <CompanyLogo logo={branding.logo} style={styles.logo} /> : null}
      <View>
        <AppText textStyle={styles.name}>{name}</AppText>
        <AppText textStyle={styles.username}>{username}</AppText>
      </View>
      <View>
        {entries.map(({ iconName, label, onPress }) => {
          // The red goes by the icon's name, so renaming that icon would lose it. For the other
          // entries the colour is undefined, and no colour is added to the text style.
          const color = iconName === 'logout' ? colors.velmoraFontRed : undefined
          return (
            <Touchable key={label} role="button" style={styles.entry} onPress={onPress}>
              <Icons name={iconName} size={25} color={color} />
              <AppText textStyle={[styles.label, color && { color }]}>{t(label)}</AppText>
            </Touchable>
          )
        })}
      </View>
      <AppText textStyle={styles.version}>{AppConfig.VERSION}</AppText>
      {isBranded ? (
        <Picture source={require('../resources/assets/powered_tavlo.png')} style={styles.credit} label="Tavlo" />
      ) : null}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  menu: { flexGrow: 1, gap: 24, paddingTop: 64, paddingBottom: 24, paddingHorizontal: 20 },
  logo: { width: '50%', height: 64 },
  name: { fontSize: 18, fontWeight: '700' },
  username: { marginTop: 4, fontSize: 14, color: colors.velmoraTagFontGrey },
  entry: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
  version: { fontSize: 12, fontWeight: '600', textAlign: 'center', color: colors.velmoraFontGrey },
  credit: { width: 100, height: 32, marginTop: 'auto' },
})
