/*
 * Draws one side of a session as a heading over a day and a time. Whether onPress is given decides
 * everything else: with it the box is a button, without it the box is disabled, filled grey and
 * shows its time in black.
 */
import type { Dayjs } from 'dayjs'
import { StyleSheet } from 'react-native'

import { AppText } from '../../ui/AppText'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { Touchable } from '../../ui/Touchable'
import { writeTime } from './times'

interface Props {
  headerText: string
  moment: Dayjs
  timeFormat?: string
  /** Opens what changes it; without it the box only shows. */
  onPress?: () => void
  alignRight?: boolean
}

/** The start or the end of a session: its day over its time. */
export function DateTimeBox({ headerText, moment, timeFormat, onPress, alignRight }: Props) {
  // Undefined or false when alignRight isn't set; React Native skips such entries in a style
  // array.
  const aligned = alignRight && styles.right
  return (
    <Touchable
      role={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.box, !onPress && styles.fixed]}
    >
      <AppText textStyle={[styles.header, aligned]}>{headerText}</AppText>
      <AppText textStyle={[styles.date, aligned]}>{writeInWords(moment.format('YYYY-MM-DD'), 'ddd, MMM DD')}</AppText>
      <AppText textStyle={[styles.time, aligned, !onPress && styles.fixedTime]}>
        {writeTime(moment, timeFormat)}
      </AppText>
    </Touchable>
  )
}

/**
 * Order in the arrays above matters, since later styles win: fixedTime has to follow time to
 * replace its orange.
 */
const styles = StyleSheet.create({
  box: { flex: 1, gap: 4, padding: 8, borderWidth: 1, borderRadius: 8, borderColor: colors.velmoraBorderGrey },
  fixed: { backgroundColor: colors.velmoraBorderGrey },
  header: { fontSize: 12, fontWeight: '700', color: colors.velmoraTextGrey },
  date: { fontSize: 12, color: colors.velmoraTagFontGrey },
  time: { fontSize: 16, color: colors.velmoraOrange },
  fixedTime: { color: colors.velmoraBlack },
  right: { textAlign: 'right' },
})
