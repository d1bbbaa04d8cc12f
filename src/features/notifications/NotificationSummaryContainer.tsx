/*
 * Shows the title and message it receives as props, without loading them itself. Going back asks
 * for the inbox once more and closes the scene.
 */
import { ScrollView, StyleSheet } from 'react-native'

import { record, text, type ValueOf } from '../../api/readers'
import { useCall } from '../../api/useCall'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { fetchInbox } from './inbox'

export const reads = record({ data: record({ title: text, message: text }) })

/** The whole text of one notification. */
export default function NotificationSummaryContainer({ data }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { call } = useCall()

  // The reply isn't used here; what the request brings is the unread count, which fetchInbox hands
  // to setBadge. It isn't awaited, so a slow answer can't keep the screen open.
  function leave() {
    void fetchInbox(call, '')
    scene.close()
  }

  return (
    <ScreenLayout headerText={t('notification.summary')} onBack={leave}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText textStyle={styles.title}>{data.title}</AppText>
        <AppText textStyle={styles.message}>{data.message}</AppText>
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 20 },
  title: { fontSize: 20 },
  message: { color: colors.velmoraTagFontGrey },
})
