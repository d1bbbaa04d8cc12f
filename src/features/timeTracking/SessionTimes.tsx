import type { Dayjs } from 'dayjs'
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { DateTimeBox } from './DateTimeBox'

interface Props {
  start: Dayjs
  end: Dayjs
  /** How long it took, as it is shown. */
  total: string
  timeFormat?: string
  /** Each opens what changes its side; without them the times only show. */
  onPressStart?: () => void
  onPressEnd?: () => void
}

/** When a session began and ended, with its length in between. */
export function SessionTimes({ start, end, total, timeFormat, onPressStart, onPressEnd }: Props) {
  return (
    <View style={styles.row}>
      <DateTimeBox
        headerText={t('timetracking.start_time')}
        moment={start}
        timeFormat={timeFormat}
        onPress={onPressStart}
      />
      <View style={styles.total}>
        <AppText textStyle={styles.heading}>{t('common.total')}</AppText>
        <AppText textStyle={styles.length}>{total}</AppText>
      </View>
      <DateTimeBox
        headerText={t('timetracking.end_time')}
        moment={end}
        timeFormat={timeFormat}
        onPress={onPressEnd}
        alignRight
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 8 },
  total: { alignItems: 'center', gap: 4 },
  heading: { fontSize: 12, color: colors.velmoraTagFontGrey },
  length: { fontSize: 12, fontVariant: ['tabular-nums'] },
})
