/*
 * Loads the user's email notification settings and shows each as a row with a switch. A switch
 * holds no state of its own: toggling sends the opposite value and then announces that records may
 * have changed, which is what this screen listens to in order to load again. The new position thus
 * comes from the server's list and not from the press. The layout is marked busy both while a
 * change is sent and while the list is awaited.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { userActionExecute } from '../../actions/user'
import { flag, id, list, record, text, type ValueOf } from '../../api/readers'
import { recordsMayHaveChanged, useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { SettingsRow } from './SettingsRow'

/**
 * The switch's type comes from this reader too, so toggling gets exactly the fields that are read
 * here.
 */
const emailNotificationSetting = record({ id, display_name: text, description: text, is_enabled: flag })

/** Whose requests a setting is about; its name is all that tells. */
const kindOf = (name: string) => ['own', 'manager', 'team'].find((kind) => name.toLowerCase().includes(kind)) ?? 'other'

/** The switches always stand as the server last said. */
export default function EmailSettingsContainer() {
  const { busy, isBusy, call, callQuietly } = useCall()
  const { data, body, isAwaited, failure, reload } = useLoad(() =>
    callQuietly(userActionExecute, 'get_userEmailSettings').then(as(list(emailNotificationSetting))),
  )
  // Ties the reload to the announcement at the end of toggling; without it a switch would keep its
  // old position after a successful change.
  useRecordChanges(reload)

  async function toggle({ id, display_name, is_enabled }: ValueOf<typeof emailNotificationSetting>) {
    // A press during a running request is dropped, not queued.
    if (isBusy()) return
    // Names the state being switched to: an enabled setting called 'Manager approvals' logs
    // 'click_email_notification_manager_off'.
    firebaseLogEvent(`click_email_notification_${kindOf(display_name)}_${is_enabled ? 'off' : 'on'}`)
    // The value read is a flag, but the request carries 0 or 1. The row's own value stays
    // untouched.
    const changed = { id, is_enabled: is_enabled ? 0 : 1 }
    const reply = await call(userActionExecute, 'put_userEmailSettings', { data: [changed] })
    if (!reply.ok) await notify(t('common.oops'), reply.message)
    // Also after a failure: where no reply came, the change may have arrived.
    recordsMayHaveChanged(reply)
  }

  const disclaimer = text(body?.disclaimer_message)
  // A failure takes precedence over the list, even over one that was loaded earlier. An empty list
  // shows the empty state, and while there is neither data nor failure the page has no rows.
  return (
    <ScreenLayout
      headerText={t('hamburger_menu.settings.email_settings')}
      backEvent="click_back_email_settings_screen"
      busy={busy || isAwaited}
      firebase={{
        sceneName: 'email_settings_screen',
        className: 'EmailSettingsScreen',
        logEvent: 'view_email_settings_screen',
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {disclaimer ? <AppText textStyle={styles.disclaimer}>{disclaimer}</AppText> : null}
        {failure ? (
          <LoadFailure message={failure} onRetry={reload} />
        ) : data?.length === 0 ? (
          <EmptyState />
        ) : (
          data?.map((setting) => (
            <SettingsRow
              key={setting.id}
              title={setting.display_name}
              description={setting.description}
              toggle={{ value: setting.is_enabled, onChange: () => toggle(setting) }}
            />
          ))
        )}
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  disclaimer: { padding: 20, fontSize: 14, color: colors.velmoraTagFontGrey },
})
