/*
 * Shows the rows that `balanceRows` works out from the policy and the terms, and below them how
 * much replacement credit the leave uses up. Everything is derived from the props at each render,
 * so a change of days shows at once.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { appStyle } from '../../../ui/appStyle'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { dayWord, type LeavePolicy } from '../LeavePolicy'
import type { LeaveTerms } from '../leaveTerms'
import { balanceRows } from './balanceRows'

interface Props {
  policy: LeavePolicy
  terms: LeaveTerms
}

/** What the application does to the balance. */
export function BalanceCard({ policy, terms }: Props) {
  // The default stands in for a missing credit, which would turn the minimum below into NaN.
  const { is_replacement_policy, replacement_credit_balance = 0 } = policy
  // Never more than the days asked for: credit of 3 uses up 3 for five days, but 0.5 for a
  // morning. At 0 the section is left out.
  const credit = Math.min(replacement_credit_balance, terms.count)
  // Applications for replacement credit go without the heading. The index in the key keeps rows
  // apart that share a title, and `dayWord(0)` asks for the plural, so even one day reads "1.00
  // days".
  return (
    <View style={styles.section}>
      {is_replacement_policy ? null : <AppText textStyle={appStyle.formDefaultHeading}>{t('leaves.balance')}</AppText>}
      <View style={styles.card}>
        {balanceRows(policy, terms).map(({ title, value, isShare, isOutcome }, index) => (
          <View key={`${index} ${title}`} style={[styles.row, isShare && styles.share, isOutcome && styles.outcome]}>
            <AppText textStyle={styles.title}>{title}</AppText>
            <AppText textStyle={styles.value}>{value}</AppText>
          </View>
        ))}
      </View>
      {credit > 0 ? (
        <View style={styles.credit}>
          <AppText textStyle={appStyle.formDefaultHeading}>{t('leaves.apply_leave.utiliseReplacementCredit')}</AppText>
          <AppText textStyle={styles.creditDays}>{`${credit.toFixed(2)} ${dayWord(0).toLowerCase()}`}</AppText>
          <AppText textStyle={styles.note}>{t('leaves.apply_leave.replacement_credit_utilised')}</AppText>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  card: { borderWidth: 1, borderColor: colors.velmoraBorderGrey, borderRadius: 8, paddingVertical: 6 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 6, paddingHorizontal: 16 },
  share: { paddingLeft: 32 },
  outcome: { marginTop: 6, paddingTop: 12, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
  title: { flex: 1, fontSize: 14, color: colors.velmoraTextGrey },
  value: { fontSize: 14, fontWeight: '600' },
  credit: { marginTop: 8, gap: 4 },
  creditDays: { fontWeight: '600', color: colors.velmoraLinkBlue },
  note: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
