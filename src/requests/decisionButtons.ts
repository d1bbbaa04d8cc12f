import type { Reply } from '../api/useCall'
import { t } from '../texts/translator'
import type { BarButton } from '../ui/BottomButtonBar'
import { colors } from '../ui/colors'
import type { RequestAction } from './useRequestAction'

interface Decision {
  /** Make sure before the decision is sent. */
  askReject: () => Promise<boolean>
  askApprove: () => Promise<boolean>
  send: (isApproved: boolean, remarks: string) => Promise<Reply<unknown>>
  /** The good news. */
  doneText: (isApproved: boolean) => string
}

/** The two answers of an approver. A rejection needs remarks. */
export function decisionButtons(run: (action: RequestAction) => Promise<void>, decision: Decision): BarButton[] {
  const decide = (isApproved: boolean) =>
    void run({
      remarks: { confirmText: t(isApproved ? 'common.approve' : 'common.reject'), isRequired: !isApproved },
      ask: isApproved ? decision.askApprove : decision.askReject,
      send: (remarks) => decision.send(isApproved, remarks),
      failureTitle: t('common.oops'),
      done: [t('common.success'), decision.doneText(isApproved)],
    })
  return [
    {
      text: t('common.reject'),
      iconName: 'cancel',
      outlined: true,
      color: colors.velmoraFontRed,
      onPress: () => decide(false),
    },
    { text: t('common.approve'), iconName: 'tick', onPress: () => decide(true) },
  ]
}
