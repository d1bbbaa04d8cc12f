import { useEffect, useEffectEvent, useRef } from 'react'

import { isUnsure, type Reply } from '../api/reply'
import { bugsnagNotify } from '../platform/crashReports'
import { prepareDatabase } from '../platform/database'
import { keepAtLock } from '../platform/keptInput'
import { useScene } from '../platform/navigation'
import { usePerson } from '../reducers/usePerson'
import type { PickedAttachment } from '../ui/attachments'
import { takeLateFile } from '../ui/lateFile'
import type { BegunRequest } from './BegunRequest'
import { type draftStore, newDraftId, type Written } from './draftStore'
import { type ManagerDetails, nameOf } from './ManagerDetails'
import { useFormCopy } from './useFormCopy'

interface Form<Content extends object> {
  drafts: ReturnType<typeof draftStore<Content>>
  /** What the screen below knows of the request. Both share it, since the user may go back there and open the form anew. */
  begun?: BegunRequest
  manager?: ManagerDetails
  /** Something was entered that isn't kept anywhere else. */
  isChanged: boolean
  /** False for a request that no draft can hold. */
  keepsDrafts?: boolean
  /** What the form holds now. */
  write: () => { content: Content; attachments?: PickedAttachment[] }
}

/**
 * The draft of a form: it is saved when the user wants it, and by itself when they have to sign in again or the phone ends the
 * application. The request is sent through it, too, so that what is kept always says whether it may have arrived.
 */
export function useDraft<Content extends object>(form: Form<Content>) {
  const { drafts, begun, manager, isChanged, keepsDrafts = true, write } = form
  const owner = { person: usePerson(), manager }
  const scene = useScene()
  const known = useRef<BegunRequest>(begun ?? { request: 'new' })
  /** The last attempt to send it. */
  const sending = useRef<Promise<unknown>>(undefined)
  const keptAs = () => known.current.id ?? known.current.copyId
  const isArrived = () => known.current.request === 'arrived'
  const isToKeep = () => keepsDrafts && !isArrived()

  /** Whether the request was sent before, and perhaps arrived. Where nobody can say, it may have been. */
  async function mayBeSent(): Promise<boolean> {
    const { id, request } = known.current
    if (request === 'new' && id !== undefined) {
      // Another form may have sent the same draft.
      const isUnknown = await drafts.mayBeSent(id).catch((error) => {
        bugsnagNotify(error)
        return true
      })
      if (isUnknown) known.current.request = 'unsure'
    }
    return known.current.request !== 'new'
  }

  /** What is kept has to know it, too. */
  async function note(request: BegunRequest['request']): Promise<void> {
    known.current.request = request
    const id = keptAs()
    if (id === undefined) return
    await (request === 'arrived' ? drafts.remove(id) : drafts.mark(id, request === 'unsure')).catch(bugsnagNotify)
  }

  /**
   * Sends the request. It counts as sent until the server refuses it, even if the application ends meanwhile. Once it has
   * arrived, no draft of it remains.
   */
  async function send(work: () => Promise<Reply<unknown>>): Promise<Reply<unknown>> {
    const before = known.current.request
    await note('unsure')
    const reply = await (sending.current = work())
    if (reply.ok) await note('arrived')
    else if (!isUnsure(reply)) await note(before)
    return reply
  }

  /** Writes the form down, as a draft or as a copy. Yields the number under which it is kept. */
  async function keep(writeDown: (written: Written<Content>) => Promise<void>): Promise<number> {
    const { request } = known.current
    const id = keptAs() ?? (known.current.copyId = newDraftId())
    // First, since the phone may end the application at any time.
    if (request !== 'new') await drafts.mark(id, true).catch(bugsnagNotify)
    await writeDown({ id, owner, ...write() })
    // The answer came while it was being written.
    if (known.current.request !== request) await note(known.current.request)
    return id
  }

  const save = async () => (known.current.id = await keep(drafts.save))

  const saveAtLock = useEffectEvent(async () => {
    if (!isToKeep()) return
    let saved = isChanged ? save() : undefined
    // The user may be choosing a file, also for a form that is blank.
    if (scene.isOnTop()) takeLateFile(scene.key, async (file) => drafts.attach(await (saved ??= save()), file))
    if (!saved) return
    await saved
    // What arrives after all isn't said to be kept.
    await sending.current
    return isArrived() ? undefined : nameOf(manager)
  })
  useEffect(() => keepAtLock(() => saveAtLock()), [])
  useEffect(prepareDatabase, [])

  useFormCopy({
    isChanged,
    async save(notes) {
      if (isToKeep()) await keep((written) => drafts.saveCopy(written, notes))
    },
    async drop() {
      const id = keptAs()
      if (id !== undefined) await drafts.dropCopy(id)
    },
  })

  return { save, mayBeSent, send }
}

export type FormDraft = ReturnType<typeof useDraft>
