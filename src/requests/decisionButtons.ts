import type { Reply } from '../api/useCall'
import { t } from '../texts/translator'
import type { BarButton } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import type { RequestAction } from './useRequestAction'

interface Decisions {
  reject: RequestAction
  approve: RequestAction
}

/** The two answers of an approver. */
export const decisionButtons = (
  run: (action: RequestAction) => Promise<void>,
  { reject, approve }: Decisions,
): BarButton[] => [
  {
    text: t('common.reject'),
    iconName: 'cancel',
    outlined: true,
    color: colors.velmoraFontRed,
    onPress: () => void run(reject),
  },
  { text: t('common.approve'), iconName: 'tick', onPress: () => void run(approve) },
]

interface DecisionTexts {
  /** Make sure before the decision is sent. */
  askReject: () => Promise<boolean>
  askApprove: () => Promise<boolean>
  /** Says that a rejection needs remarks. */
  required: string
  /** The good news. */
  doneText: (isApproved: boolean) => string
}

/** The two answers where both may come with remarks, as on a single request. */
export function decisionsWithRemarks(
  send: (isApproved: boolean, remarks: string) => Promise<Reply<unknown>>,
  { askReject, askApprove, required, doneText }: DecisionTexts,
): Decisions {
  const decision = (isApproved: boolean) => ({
    send: (remarks: string) => send(isApproved, remarks),
    failureTitle: t('common.oops'),
    done: [t('common.success'), doneText(isApproved)] satisfies [string, string],
  })
  return {
    reject: { ...decision(false), remarks: { confirmText: t('common.reject'), required }, ask: askReject },
    approve: { ...decision(true), remarks: { confirmText: t('common.approve') }, ask: askApprove },
  }
}
