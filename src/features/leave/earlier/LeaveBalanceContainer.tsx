import { ScrollView, StyleSheet, View } from 'react-native'

import { recordsFrom } from '../../../api/replyShapes'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { EmptyState } from '../../../ui/EmptyState'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { dayWord, type LeavePolicy } from '../LeavePolicy'

interface BalanceLine {
  type: string
  entitled?: number | string | null
  used?: number | string | null
}

/** A balance with what adds to it and what was taken from it. */
interface ListedBalance extends LeavePolicy {
  entitlement_details?: BalanceLine[]
  utilisation_details?: BalanceLine[]
}

interface Props {
  headerText?: string
  balance?: ListedBalance
  manager_details?: ManagerDetails
}

/** How one balance comes about, in two plain lists. */
export default function LeaveBalanceContainer({ headerText, balance, manager_details }: Props) {
  return (
    <ScreenLayout headerText={headerText ?? balance?.display_name}>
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

const Lines = ({ details }: { details: unknown }) =>
  recordsFrom<BalanceLine>(details, 'type').map(({ type, entitled, used }, index) => (
    <Line key={index} title={type} days={Number(entitled) || used} />
  ))

const Line = ({ title, days, isTotal }: { title: string; days: BalanceLine['used']; isTotal?: boolean }) => (
  <View style={[styles.line, isTotal && styles.total]}>
    <AppText textStyle={[styles.title, isTotal && styles.bold]}>{title}</AppText>
    <AppText textStyle={isTotal && styles.bold}>{`${Number(days) || 0} ${dayWord(Number(days) || 0)}`}</AppText>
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
