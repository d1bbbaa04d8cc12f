/*
 * Draws a caption, the two days of a range and a cancel button in one row. It keeps no state: both
 * days come in as props and pass through convertApiDateTime on each render, and a tap on the icon
 * only calls onPress, so the parent has to drop the range.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'
import { convertApiDateTime } from '../ui/convertApiDateTime'
import { Icons } from '../ui/Icons'
import { Touchable } from '../ui/Touchable'
import type { DateRange } from './DateRangeModal'

/** Stands above a list that shows the requests of a range of dates, and gives the range up. */
export function DateRangeHeader({ startDate, endDate, onPress }: DateRange & { onPress: () => void }) {
  return (
    <View style={styles.strip}>
      <View style={styles.texts}>
        <AppText textStyle={styles.caption}>Date range :</AppText>
        <AppText textStyle={styles.dates}>
          {convertApiDateTime(startDate)} - {convertApiDateTime(endDate)}
        </AppText>
      </View>
      <Touchable role="button" aria-label={t('accessibility.clear')} onPress={onPress} style={styles.clear}>
        <Icons name="cancel" size={14} color={colors.velmoraTextGrey} />
      </Touchable>
    </View>
  )
}

/**
 * The texts take the width that the 48 wide button leaves. The button is given no height, so it
 * stretches to that of the row.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingLeft: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  texts: { flex: 1, paddingVertical: 8, gap: 2 },
  caption: { fontSize: 10, color: colors.velmoraTagFontGrey },
  dates: { fontSize: 14, fontWeight: '600' },
  clear: { width: 48, alignItems: 'center', justifyContent: 'center' },
})
