import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { Heading } from '../../ui/Heading'
import { Toggle } from '../../ui/Toggle'

/** The title of a delegation. Its switch only shows that there is one. */
export const DelegationSwitch = () => (
  <View style={styles.row}>
    <Heading textStyle={styles.title}>{t('profile.my_ooo.turnon')}</Heading>
    <Toggle aria-label={t('profile.my_ooo.turnon')} value disabled />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { flex: 1, fontWeight: '700' },
})
