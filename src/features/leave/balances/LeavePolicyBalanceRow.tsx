/*
 * Draws one pressable row with a policy's name and, if allowed, a tag with the days left. The row
 * loads nothing and keeps no state; what a press does is up to the list around it.
 */
import { StyleSheet } from 'react-native'

import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { colors } from '../../../ui/colors'
import { Touchable } from '../../../ui/Touchable'
import type { LeavePolicy } from '../LeavePolicy'

interface Props {
  /**
   * Its balance may be undefined, in which case the row shows just the name.
   */
  policy: LeavePolicy
  /** Leaves out how many days are left, also where the policy would show it. */
  hideBalance?: boolean
  onPress: () => void
}

/** A policy in a list, with the days that are left of it. */
export function LeavePolicyBalanceRow({ policy, hideBalance, onPress }: Props) {
  // The tag needs the policy's consent, no hideBalance and a known balance. The balance is
  // compared with undefined, so 0 still gets a tag.
  const { display_name, balance, show_entitlement_to_employee } = policy
  return (
    <Touchable role="button" onPress={onPress} style={styles.row}>
      <AppText textStyle={styles.name}>{display_name}</AppText>
      {show_entitlement_to_employee && !hideBalance && balance !== undefined ? (
        <AppText textStyle={styles.tag}>{`${balance} ${t('common.days_left')}`}</AppText>
      ) : null}
    </Touchable>
  )
}

/**
 * The name takes all the width that is left, which pushes the tag to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  name: { flex: 1, fontSize: 14, fontWeight: '500' },
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '500',
    color: colors.velmoraWhite,
    backgroundColor: colors.velmoraFontBlue,
  },
})
