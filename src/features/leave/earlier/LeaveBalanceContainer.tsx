/*
 * Lays out one balance that the caller has already loaded; nothing is fetched here. The
 * entitlement lines add up to a total, and after a rule the utilisation lines lead to what
 * remains. The totals come from the balance itself and aren't summed from the lines. Without a
 * balance an empty state takes the place of both lists.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { maybe, record } from '../../../api/readers'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { EmptyState } from '../../../ui/EmptyState'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { type PlainBalance, plainBalance, type PlainLine } from '../balances/LeaveBalance'
import { dayWord } from '../LeavePolicy'

/**
 * The balance goes through maybe because the screen can do without one.
 */
export const reads = record({ balance: maybe(plainBalance) })

/**
 * An empty or absent headerText gives way to the display name of the balance.
 */
interface Props {
  headerText?: string
  balance?: PlainBalance
  manager_details?: ManagerDetails
}

/** How one balance comes about, in two plain lists. */
export default function LeaveBalanceContainer({ headerText, balance, manager_details }: Props) {
  return (
    <ScreenLayout headerText={headerText || balance?.display_name}>
      <OnBehalfBanner manager={manager_details} />
      {balance ? (
        <ScrollView contentContainerStyle={styles.page}>
          <Lines details={balance.entitlement_details} />
          <Line isTotal title={t('common.total')} days={balance.entitled} />
          <View style={styles.rule} />
          <Lines details={balance.utilisation_details} />
          <Line isTotal title={t('common.balance')} days={balance.balance} />
        </ScrollView>
      ) : (
        <EmptyState />
      )}
    </ScreenLayout>
  )
}

/**
 * One component serves both lists, so it takes whichever number a line has: entitled 14 shows 14,
 * while entitled 0 with used 2 shows 2. The index is enough as a key, as lines hold no state.
 */
const Lines = ({ details }: { details: PlainLine[] }) =>
  details.map(({ type, entitled, used }, index) => <Line key={index} title={type} days={entitled || used} />)

/**
 * A line whose number is undefined counts as 0 days.
 */
const Line = ({ title, days = 0, isTotal }: { title: string; days?: number; isTotal?: boolean }) => (
  <View style={[styles.line, isTotal && styles.total]}>
    <AppText textStyle={[styles.title, isTotal && styles.bold]}>{title}</AppText>
    <AppText textStyle={isTotal && styles.bold}>{`${days} ${dayWord(days)}`}</AppText>
  </View>
)

const styles = StyleSheet.create({
  page: { padding: 20 },
  line: { flexDirection: 'row', gap: 12, paddingVertical: 10 },
  total: { borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  title: { flex: 1, minWidth: 0 },
  bold: { fontWeight: '700' },
  rule: { height: 4, marginVertical: 12, backgroundColor: colors.velmoraBackgroundGrey },
})
