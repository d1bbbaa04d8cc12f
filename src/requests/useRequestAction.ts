import type { Id } from '../api/byValue'
import { recordsChanged, recordsMayHaveChanged } from '../api/recordChanges'
import type { Reply } from '../api/reply'
import { useCall } from '../api/useCall'
import type { LoadState } from '../api/useLoad'
import { useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import { askRemarks, failureWords, notify } from '../ui/dialogs'
import { useUnsent } from '../ui/useUnsent'
import { closeSummary } from './closeSummary'

interface RemarksTexts {
  /** The button that goes on. */
  confirmText: string
  placeholder?: string
  /** Says that there must be remarks; without it there may be none. */
  required?: string
}

/** What can be done with a request: a decision, a withdrawal, a cancellation. */
export interface RequestAction {
  /** Asks for remarks first. */
  remarks?: RemarksTexts
  /** Makes sure; nothing is sent unless it says yes. Remarks may be enough of an answer. */
  ask?: () => Promise<boolean>
  send: (remarks: string) => Promise<Reply<unknown>>
  /** The title under which the user hears why it didn't happen. */
  failureTitle: string
  /** Title and text of the good news. */
  done: [title: string, message?: string]
}

/** What was typed, by the button that would send it. */
const noRemarks: Record<string, string> = {}

/**
 * Does one thing with a request, from the first question to the way back to its list. When the user thinks better of
 * it, or the server refuses or stays silent, the summary stays and so do the remarks. `code` is what the user knows the
 * request by. An assistant may decide on it for one manager after the other, each time with another `approvalId`.
 */
export function useRequestAction(
  sendAsSeen: LoadState<unknown>['sendAsSeen'],
  code: string | undefined,
  approvalId: Id | undefined,
) {
  const summary = useScene()
  const { busy, track } = useCall()
  const [typed, setTyped] = useUnsent(`remarks on ${code || summary.key} ${approvalId}`, noRemarks)

  /** Above another screen the user has to hear which request it is about. */
  const tell = (title: string, message?: string) =>
    notify(title, summary.isOnTop() ? message : [code, message].filter(Boolean).join(': '))

  async function run({ remarks, ask, send, failureTitle, done }: RequestAction): Promise<void> {
    const given = remarks
      ? await askRemarks({
          description: t('common.remarks'),
          heading: t('common.remarks'),
          placeholder: t('common.enter_remarks'),
          kept: {
            remarks: typed[remarks.confirmText] ?? '',
            keep: (text) => setTyped((before) => ({ ...before, [remarks.confirmText]: text })),
          },
          ...remarks,
        })
      : ''
    if (given === null) return
    // Above what a message has opened meanwhile the question would speak of another request.
    if (ask && !(summary.isOnTop() && (await ask()))) return
    // A question can stay open for long, so the request is looked up after the last one.
    const reply = await track(sendAsSeen(() => send(given)))
    if (reply.ok) {
      setTyped(noRemarks)
      await tell(...done)
      closeSummary(summary)
      return recordsChanged()
    }
    // What was sent may have arrived, or somebody else may have been faster: the summary shows how things stand now.
    recordsMayHaveChanged(reply)
    await tell(...failureWords(reply, failureTitle, t('common.check_status')))
  }

  return { busy, run }
}

export type RunAction = ReturnType<typeof useRequestAction>['run']
