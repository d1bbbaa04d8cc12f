import { useEffect, useEffectEvent, useRef } from 'react'

import { isUnsure, type Reply } from '../api/reply'
import { bugsnagNotify } from '../platform/crashReports'
import { prepareDatabase } from '../platform/database'
import { keepAtLock } from '../platform/keptInput'
import { stack, useScene } from '../platform/navigation'
import { onLeave } from '../platform/onLeave'
import { isChoosingPicture } from '../platform/pickers'
import { usePerson } from '../reducers/usePerson'
import type { PickedAttachment } from '../ui/attachments'
import { takeLateFile } from '../ui/lateFile'
import { type draftStore, newDraftId, type Written } from './draftStore'
import { type ManagerDetails, nameOf } from './ManagerDetails'

/** What is known of a request. The forms in which it is filled in, one after the other, write it down here. */
export interface BegunRequest {
  /** The draft that it is kept as. */
  id?: number
  /** Where there is only a copy, its number. */
  copyId?: number
  request: 'new' | 'unsure' | 'arrived'
}

interface Form<Content extends object> {
  drafts: ReturnType<typeof draftStore<Content>>
  /** From the screen below, to which the user may go back and open the form anew. */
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
 * What the form of a request is kept as on the device, and whether the request has been sent. When the user has to sign
 * in again while it is half filled, or the phone ends the application, it is kept by itself.
 */
export function useDraft<Content extends object>(form: Form<Content>) {
  const { drafts, begun, manager, isChanged, keepsDrafts = true, write } = form
  const owner = { person: usePerson(), manager }
  const scene = useScene()
  const draft = useRef<BegunRequest>(begun ?? { request: 'new' })
  /** The last attempt to send it. */
  const sending = useRef<Promise<unknown>>(undefined)
  const keptAs = () => draft.current.id ?? draft.current.copyId
  const isArrived = () => draft.current.request === 'arrived'

  /** Whether the request was sent before, and perhaps arrived. Where nobody can say, it may have been. */
  async function mayBeSent(): Promise<boolean> {
    const { id, request } = draft.current
    if (request === 'new' && id !== undefined) {
      const isUnknown = await drafts.mayBeSent(id).catch((error) => {
        bugsnagNotify(error)
        return true
      })
      if (isUnknown) draft.current.request = 'unsure'
    }
    return draft.current.request !== 'new'
  }

  /** Yields the number under which it is kept. */
  async function keep(save: (written: Written<Content>) => Promise<void>): Promise<number> {
    const { content, attachments } = write()
    await mayBeSent()
    const { request } = draft.current
    const id = keptAs() ?? (draft.current.copyId = newDraftId())
    await save({ id, owner, content, attachments, may_be_sent: request !== 'new' })
    // The answer came while it was being written.
    if (draft.current.request !== request) await note(draft.current.request)
    return id
  }

  const save = async () => (draft.current.id = await keep(drafts.save))

  const saveAtLock = useEffectEvent(async () => {
    if (!keepsDrafts || isArrived()) return
    let saved = isChanged ? save() : undefined
    // The user may be choosing a file, also for a form that is blank.
    if (scene.isOnTop()) takeLateFile(scene.key, async (file) => drafts.attach(await (saved ??= save()), file))
    if (!saved) return
    await saved
    await sending.current
    return isArrived() ? undefined : nameOf(manager)
  })
  useEffect(() => keepAtLock(() => saveAtLock()), [])
  useEffect(prepareDatabase, [])

  const dropCopy = useEffectEvent(async () => {
    const id = keptAs()
    if (id !== undefined) await drafts.dropCopy(id)
  })
  const saveCopy = useEffectEvent(async () => {
    // Whoever is taking a picture needs the form for it, even a blank one.
    const awaits_picture = isChoosingPicture() && scene.isOnTop()
    if (!keepsDrafts || isArrived() || !(isChanged || awaits_picture)) return
    await keep((written) => drafts.saveCopy(written, { is_changed: isChanged, awaits_picture }))
  })
  useEffect(() => {
    let copying: Promise<unknown> | undefined
    const stop = onLeave(() => (copying = saveCopy().catch(bugsnagNotify)))
    return () => {
      stop()
      // Android may also take down everything that is on the screen, which closes no form.
      if (stack().length > 0) copying?.then(dropCopy).catch(bugsnagNotify)
    }
  }, [])

  /** What is kept has to know it, too. */
  async function note(request: BegunRequest['request']): Promise<void> {
    draft.current.request = request
    const id = keptAs()
    if (id === undefined) return
    await (request === 'arrived' ? drafts.remove(id) : drafts.mark(id, request === 'unsure')).catch(bugsnagNotify)
  }

  /**
   * Sends the request. It counts as sent until the server refuses it, even if the application ends meanwhile. Once it has
   * arrived, no draft of it remains.
   */
  async function send(work: () => Promise<Reply<unknown>>): Promise<Reply<unknown>> {
    const before = draft.current.request
    await note('unsure')
    const reply = await (sending.current = work())
    if (reply.ok) await note('arrived')
    else if (!isUnsure(reply)) await note(before)
    return reply
  }

  return { save, mayBeSent, send }
}

export type FormDraft = ReturnType<typeof useDraft>
