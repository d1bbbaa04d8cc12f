import { useRef } from 'react'

import { recordsChanged, recordsMayHaveChanged } from '../api/recordChanges'
import { isUnsure, type Reply } from '../api/reply'
import { useWaiting } from '../api/useWaiting'
import { firebaseLogEvent } from '../platform/analytics'
import { type SceneKey, useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import { confirm, notify, notifyFailure } from '../ui/dialogs'
import { stayWhileSending } from '../ui/useGuardedBack'
import type { BegunRequest } from './BegunRequest'
import { closeForm } from './closeForm'
import type { FormDraft } from './useDraft'

interface Submission {
  question: string
  /** The names under which analytics hears that the question opens, that it is denied, and that the request is sent. */
  events: { ask: string; refuse: string; send: string }
  /** What is missing or wrong. Each is told on its own, and then nothing is sent. */
  findFaults: () => string[]
  send: () => Promise<Reply<unknown>>
  /** The title under which the user hears why the server refused. */
  refusalTitle: string
  /** The good news. */
  done: string
  /** Where the module keeps drafts. */
  draft?: FormDraft
  /** The module's home, above which the list opens. */
  home: SceneKey
  /** Opens My Requests. */
  openList: () => void
}

/**
 * Sends the form of a request, from the question whether to do so to the list that shows the request. Without a plain
 * success the form keeps everything. Where no reply came, or the server failed, the request may have arrived all the same:
 * the list opens above the form, so that the user can look before sending it again. `track` covers the form meanwhile: what
 * was typed then would be lost. `begun` is for a form that keeps no drafts, where the screen below may open it anew.
 */
export function useSubmission(track: <Result>(work: Promise<Result>) => Promise<Result>, begun?: BegunRequest) {
  const form = useScene()
  const { waitFor } = useWaiting()
  /** What is known of a request that has no draft to tell it. */
  const known = useRef<BegunRequest>(begun ?? { request: 'new' })

  return async function submit({ question, events, findFaults, send, ...rest }: Submission): Promise<void> {
    const { refusalTitle, done, draft, home, openList } = rest
    firebaseLogEvent(events.ask)
    const mayBeSent = await waitFor(track(draft ? draft.mayBeSent() : Promise.resolve(known.current.request !== 'new')))
    if (mayBeSent === undefined) return
    const note = mayBeSent ? t('common.sent_before') : undefined
    if (!(await confirm(question, { note }))) return firebaseLogEvent(events.refuse)
    const faults = findFaults()
    for (const fault of faults) await notify(fault)
    if (faults.length > 0) return

    firebaseLogEvent(events.send)
    const reply = await stayWhileSending(form.key, track(draft ? draft.send(send) : send()))
    if (!reply.ok) {
      recordsMayHaveChanged(reply)
      if (!isUnsure(reply)) return notify(refusalTitle, reply.message)
      known.current.request = 'unsure'
      await notifyFailure(reply, refusalTitle, t('common.may_have_arrived'))
      if (form.isOnTop()) openList()
      return
    }
    known.current.request = 'arrived'
    await notify(done)
    if (closeForm(form, home)) openList()
    recordsChanged()
  }
}
