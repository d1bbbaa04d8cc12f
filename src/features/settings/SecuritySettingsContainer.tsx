/*
 * Lays settings rows out under the common header, where the row for the password leads to
 * ChangePasswordContainer. The component keeps no state of its own and sends no request.
 */
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SettingsRow } from './SettingsRow'

export default function SecuritySettingsContainer() {
  return (
    <ScreenLayout headerText={t('hamburger_menu.settings_label')}>
      <SettingsRow
        leftIconName="bell"
        title={t('hamburger_menu.settings.change_password')}
        onPress={() => open('ChangePasswordContainer')}
      />
      <SettingsRow
        leftIconName="bell"
        title={t('hamburger_menu.settings.security_settings')}
        toggle={{ value: false, onChange: () => {} }}
      />
    </ScreenLayout>
  )
}
