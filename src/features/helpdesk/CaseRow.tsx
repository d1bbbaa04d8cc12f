/*
 * Shows one helpdesk case as something to press, either as a bordered card or as a full-width row
 * with a line beneath it. Both shapes render the same inner component, so a change to the contents
 * reaches both, while the container style alone tells them apart.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { writeInWords } from '../../ui/calendarDates'
import { colors } from '../../ui/colors'
import { Touchable } from '../../ui/Touchable'
import type { CaseSummary } from './Case'
import { CaseStatusChip } from './CaseStatusChip'

/**
 * `onPress` gets no argument, so whoever renders the case has to bind the case to it.
 */
interface Props {
  item: CaseSummary
  onPress: () => void
}

/**
 * Returns a fragment, not a View, so that the `gap` of the `case` style can space the three
 * blocks.
 */
const CaseLines = ({ item }: { item: CaseSummary }) => (
  <>
    <AppText numberOfLines={2} textStyle={styles.subCategory}>
      {item.sub_category_name}
    </AppText>
    <View style={styles.line}>
      <AppText textStyle={styles.category}>{item.category_name}</AppText>
      <CaseStatusChip status={item.status_display} />
    </View>
    <View style={styles.line}>
      <AppText textStyle={styles.date}>{writeInWords(item.created_at, 'D MMM YYYY')}</AppText>
      <AppText textStyle={styles.code}>{item.request_code}</AppText>
    </View>
  </>
)

/** One of the newest cases. */
export const CaseCard = ({ item, onPress }: Props) => (
  <Touchable role="button" onPress={onPress} style={[styles.case, styles.card]}>
    <CaseLines item={item} />
  </Touchable>
)

/** One case in the list of all. */
export const CaseRow = ({ item, onPress }: Props) => (
  <Touchable role="button" onPress={onPress} style={[styles.case, styles.row]}>
    <CaseLines item={item} />
  </Touchable>
)

/**
 * In `category`, `flex: 1` with `minWidth: 0` lets a long name shrink and wrap instead of pushing
 * the chip out. `overflow: 'hidden'` on `date` makes iOS clip the grey background to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  case: { gap: 10, paddingVertical: 14 },
  card: {
    flex: 1,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.velmoraBorderGrey,
  },
  row: { paddingHorizontal: 20, borderBottomWidth: 1, borderColor: colors.velmoraBorderGrey },
  subCategory: { fontSize: 14, fontWeight: '600' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  category: { flex: 1, minWidth: 0, fontSize: 13, color: colors.velmoraTextGrey },
  date: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: colors.velmoraTextGrey,
    backgroundColor: colors.velmoraBackgroundGrey,
  },
  code: { fontSize: 12, color: colors.velmoraTextGrey },
})
