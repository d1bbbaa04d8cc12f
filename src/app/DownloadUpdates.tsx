/*
 * Draws a full-screen modal with the logo, a progress bar and the percentage, all from the one
 * number it is given. It keeps no state, so it stays up for as long as its parent renders it.
 */
import { Modal, StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { Picture } from '../ui/Picture'
import { ProgressBar } from '../ui/ProgressBar'

/** Covers everything while an update is fetched. */
export function DownloadUpdates({ statusPercentage }: { statusPercentage: number }) {
  // Nothing here rounds the number: 42 reads "42%", and 41.5 would read "41.5%".
  return (
    <Modal statusBarTranslucent>
      <View style={styles.page}>
        <Picture source={require('../resources/assets/logo.png')} size={120} label="Tavlo" />
        <AppText textStyle={styles.text}>{t('code_push.push_alert')}</AppText>
        <ProgressBar percentage={statusPercentage} style={{ width: '60%' }} />
        <AppText textStyle={styles.text}>{statusPercentage}%</AppText>
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: colors.velmoraWhite },
  text: { fontSize: 14, textAlign: 'center' },
})
