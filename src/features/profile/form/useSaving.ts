import { recordsChanged, recordsMayHaveChanged } from '../../../api/recordChanges'
import type { Reply } from '../../../api/reply'
import { firebaseLogEvent } from '../../../platform/analytics'
import { useScene } from '../../../platform/navigation'
import { t, type TextKey } from '../../../texts/translator'
import { confirm, notify, notifyFailure } from '../../../ui/dialogs'
import { stayWhileSending } from '../../../ui/useGuardedBack'

export interface Saving<Prepared = object> {
  /** Heads the question. */
  heading?: string
  /** The names under which analytics hears that the question opens, is denied and is agreed to, where it wants to. */
  events?: { ask: string; refuse: string; agree?: string }
  /** Yields what is to be sent; nothing when something is missing or wrong, of which the user has been told. */
  prepare: () => Promise<Prepared | undefined>
  send: (prepared: Prepared) => Promise<Reply>
  /** Heads the reason of a refusal, which else is the heading itself. */
  refusalTitle?: TextKey
  /** The good news, in place of what the server says. */
  done?: string
}

/**
 * Saves a form of the profile, from the question whether to do so to the screen below, which loads again. Without a
 * plain success the form stays open with everything that was entered.
 */
export function useSaving() {
  const form = useScene()

  return async function save<Prepared>(saving: Saving<Prepared>): Promise<void> {
    const { heading, events, prepare, send, refusalTitle, done } = saving
    if (events) firebaseLogEvent(events.ask)
    const question = t('profile.save_changes_alert')
    const isSure = await (heading ? confirm(heading, { note: question }) : confirm(question))
    const event = isSure ? events?.agree : events?.refuse
    if (event) firebaseLogEvent(event)
    if (!isSure) return

    const reply = await stayWhileSending(
      form.key,
      // Whoever has left the form meanwhile has given it up.
      prepare().then((prepared) => (prepared && form.isOpen() ? send(prepared) : undefined)),
    )
    if (!reply) return
    if (reply.ok) {
      await notify(t('common.success'), done ?? reply.body.words ?? t('common.update_success'))
      // Screens further below may show the record, too.
      recordsChanged()
      return form.isOpen() ? form.closeAndRenew() : undefined
    }
    recordsMayHaveChanged(reply)
    if (!reply.body) return notifyFailure(reply)
    const reason = reply.body.words ?? t('profile.not_update_alert')
    return refusalTitle ? notify(t(refusalTitle), reason) : notify(reason)
  }
}
