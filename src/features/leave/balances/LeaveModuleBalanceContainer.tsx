/*
 * Shows the breakdown of one balance and lets the user switch to another without leaving the
 * screen. The balance arrives loaded and is then held in state, which two paths replace: a choice
 * in the sheet, and a silent refetch when records change. Both ask with the same manager and
 * report, so the screen stays with one person's balances. The breakdown is keyed by the balance's
 * name, so a refetch keeps unfolded rows open and a differently named leave type starts with them
 * folded.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { Icons } from '../../../ui/Icons'
import { OptionSheet } from '../../../ui/OptionSheet'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { Touchable } from '../../../ui/Touchable'
import { isBalanceHidden, type LeavePolicy } from '../LeavePolicy'
import type { ReportBalances } from './DirectReport'
import type { LeaveBalance } from './LeaveBalance'
import { LeaveBalanceBreakdown } from './LeaveBalanceBreakdown'
import { fetchBalance, useBalances } from './useBalances'

interface Props {
  /**
   * Only the balance to begin with; a later change of this prop isn't taken over, since the state
   * is set from it once.
   */
  balance: LeaveBalance
  /** The others that the screen can show in its place. */
  policies: LeavePolicy[]
  /** Whose balance it is, if not the user's own. */
  directReport?: ReportBalances
  /**
   * The manager in whose place the user acts; it goes along with each request and into the banner.
   */
  manager_details?: ManagerDetails
}

/** One balance of the user, or of somebody who reports to them, and a way to the others. */
export default function LeaveModuleBalanceContainer(props: Props) {
  const { policies, directReport, manager_details: manager } = props
  // This busy covers the screen for a chosen balance. The refetch below uses a separate call, so
  // it doesn't set this one.
  const { busy, loadBalance } = useBalances(manager)
  const { call } = useCall()
  const [balance, setBalance] = useState(props.balance)
  const [isChoosing, setIsChoosing] = useState(false)

  useRecordChanges(async () => {
    // The balance on screen can stand in for a policy here, because fetchBalance merges the reply
    // over the policy it was given, and the ids needed for the next request stay in it.
    const reply = await fetchBalance(call, balance, { manager, report: directReport })
    // Nobody has asked for it: a failure leaves what stands here, and so does a reply that another choice has overtaken.
    if (reply.ok) setBalance((shown) => (shown === balance ? reply.data : shown))
  })

  // The old balance stays in place until the new one is there, and remains if loading yields
  // nothing.
  async function show(policy: LeavePolicy) {
    const loaded = await loadBalance(policy, directReport)
    if (loaded) setBalance(loaded)
  }

  return (
    <ScreenLayout headerText={balance.display_name} busy={busy}>
      <OnBehalfBanner manager={manager} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.line}>
          <AppText textStyle={styles.title}>{`${balance.display_name} ${t('common.balance')}`}</AppText>
          <Touchable
            role="button"
            aria-label={t('leaves.leave_balance.choose_leave_type')}
            hitSlop={4}
            onPress={() => setIsChoosing(true)}
            style={styles.switcher}
          >
            <Icons name="dropdown" size={16} color={colors.velmoraWhite} />
          </Touchable>
        </View>
        <LeaveBalanceBreakdown
          key={balance.display_name}
          detailedBreakdown={balance.detailed_breakdown}
          hideBalance={isBalanceHidden(balance)}
        />
      </ScrollView>
      <OptionSheet
        visible={isChoosing}
        title={t('leaves.leave_balance.choose_leave_type')}
        options={policies
          .filter((policy) => !policy.is_replacement_policy)
          .map((policy) => ({ label: policy.display_name, value: policy }))}
        onPick={(policy) => void show(policy)}
        onDismiss={() => setIsChoosing(false)}
      />
    </ScreenLayout>
  )
}

/**
 * With its hitSlop of 4 on each side, the 40 wide switcher reacts to touches over 48.
 */
const styles = StyleSheet.create({
  content: { padding: 20 },
  line: { marginBottom: 20, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontWeight: '700' },
  switcher: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.velmoraFontBlue,
  },
})
