import type { Reply } from '../api/reply'
import { t } from '../texts/translator'
import type { BarButton } from '../ui/BottomButtonBar'
import { confirm, warn } from '../ui/dialogs'
import { decisionButtons } from './decisionButtons'
import { type AnswerEvents, logAnswer } from './logAnswer'
import type { RunAction } from './useRequestAction'

interface Decision {
  /** Makes sure before anything is sent. */
  question: (isApproved: boolean) => string
  /** Where analytics hears of the question before a rejection. */
  rejectEvents?: AnswerEvents
  /** Says that a rejection needs remarks, where the module has words of its own for it. */
  required?: string
  send: (answer: { is_approved: 0 | 1; remarks: string }) => Promise<Reply<unknown>>
  /** The good news, with "Approved" or "Rejected" in it. */
  done: (outcome: string) => string
}

function ask(isApproved: boolean, { question, rejectEvents }: Decision): Promise<boolean> {
  if (isApproved) return confirm(question(true))
  const answer = warn(question(false))
  return rejectEvents ? logAnswer(rejectEvents, answer) : answer
}

/** The two answers of an approver, as the buttons of a summary. Who rejects has to say why. */
export const decide = (run: RunAction, decision: Decision): BarButton[] =>
  decisionButtons((isApproved) =>
    run({
      remarks: isApproved
        ? { confirmText: t('common.approve') }
        : {
            confirmText: t('common.reject'),
            required: decision.required ?? t('leaves.team_request.required_remarks'),
          },
      ask: () => ask(isApproved, decision),
      send: (remarks) => decision.send({ is_approved: isApproved ? 1 : 0, remarks }),
      failureTitle: t('common.oops'),
      done: [t('common.success'), decision.done(t(isApproved ? 'common.approved' : 'common.rejected'))],
    }),
  )
