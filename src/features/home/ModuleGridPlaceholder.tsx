import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'

/** Keeps the place of a full grid while the very first list of modules is on its way. */
export const ModuleGridPlaceholder = () => (
  <View role="progressbar" aria-label={t('accessibility.loading')} style={styles.grid}>
    {Array.from({ length: 8 }, (_, index) => (
      <View key={index} style={styles.cell}>
        <View style={styles.circle} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 8 },
  cell: { width: '25%', height: 84, alignItems: 'center' },
  circle: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.velmoraBackgroundGrey },
})
