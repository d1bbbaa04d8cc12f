/*
 * Turns one decide callback into two bar buttons, reject passing false and approve true.
 */
import { t } from '../texts/translator'
import type { BarButton } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'

/** The two answers of an approver. */
export const decisionButtons = (decide: (isApproved: boolean) => Promise<void>): BarButton[] => [
  {
    text: t('common.reject'),
    iconName: 'cancel',
    outlined: true,
    color: colors.velmoraFontRed,
    // `void` drops the promise, so decide has to handle its own failures.
    onPress: () => void decide(false),
  },
  { text: t('common.approve'), iconName: 'tick', onPress: () => void decide(true) },
]
