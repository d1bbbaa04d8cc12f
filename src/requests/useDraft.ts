import { useEffect, useEffectEvent, useRef } from 'react'

import { isUnsure, type Reply } from '../api/reply'
import { bugsnagNotify } from '../platform/crashReports'
import { keepAtLock } from '../platform/keptInput'
import { useAppSelector } from '../reducers/store'
import type { PickedAttachment } from '../ui/attachments'
import { draftOwner, type draftStore } from './draftStore'
import type { ManagerDetails } from './ManagerDetails'

/** What is known of a request. The forms in which it is filled in, one after the other, write it down here. */
export interface BegunRequest {
  /** The draft that it is kept as. */
  id?: number
  request: 'new' | 'unsure' | 'arrived'
}

interface Form<Content extends object> {
  drafts: ReturnType<typeof draftStore<Content>>
  /** From the screen below, to which the user may go back and open the form anew. */
  begun?: BegunRequest
  manager?: ManagerDetails
  /** Something was entered that isn't kept anywhere else. */
  isChanged: boolean
  /** What the form holds now. */
  write: () => { content: Content; attachments?: PickedAttachment[] }
}

/**
 * What the form of a request is kept as on the device, and whether the request has been sent. When the user has to sign
 * in again while it is half filled, it is kept by itself.
 */
export function useDraft<Content extends object>(form: Form<Content>) {
  const { drafts, begun, manager, isChanged, write } = form
  const username = useAppSelector((state) => state.authReducer.username)
  const draft = useRef<BegunRequest>(begun ?? { request: 'new' })
  const stopKeeping = useRef(() => {})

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

  async function save(): Promise<void> {
    const { content, attachments } = write()
    const owner = draftOwner(username, manager)
    const isDoubtful = await mayBeSent()
    const { id, request } = draft.current
    draft.current.id = await drafts.save(owner, id, content, attachments, isDoubtful)
    // The answer came while it was being written.
    if (draft.current.request !== request) await note(draft.current.request)
  }

  const keep = useEffectEvent(save)
  useEffect(() => {
    if (!isChanged) return
    stopKeeping.current = keepAtLock(() => keep())
    return stopKeeping.current
  }, [isChanged])

  /** What is kept has to know it, too. */
  async function note(request: BegunRequest['request']): Promise<void> {
    draft.current.request = request
    const { id } = draft.current
    if (id === undefined) return
    await (request === 'arrived' ? drafts.remove(id) : drafts.mark(id, request === 'unsure')).catch(bugsnagNotify)
  }

  return {
    save,
    mayBeSent,

    /**
     * Sends the request. It counts as sent until the server refuses it, even if the application ends meanwhile. Once it
     * has arrived, no draft of it remains.
     */
    async send(work: () => Promise<Reply<unknown>>): Promise<Reply<unknown>> {
      const before = draft.current.request
      const [reply] = await Promise.all([work(), note('unsure')])
      if (reply.ok) {
        stopKeeping.current()
        await note('arrived')
      } else if (!isUnsure(reply)) await note(before)
      return reply
    },
  }
}

export type FormDraft = ReturnType<typeof useDraft>
