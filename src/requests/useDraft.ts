import { useEffect, useEffectEvent, useRef } from 'react'

import { keepAtLock } from '../platform/keptInput'
import { useAppSelector } from '../reducers/store'
import { draftOwner, type draftStore } from './draftStore'
import type { ManagerDetails } from './ManagerDetails'

interface Form<Content extends object, Attachment> {
  drafts: ReturnType<typeof draftStore<Content, Attachment>>
  /** The draft that the form was opened from. */
  draftId?: number
  manager?: ManagerDetails
  /** Something was entered that isn't kept anywhere else. */
  isChanged: boolean
  /** What the form holds now. */
  write: () => { content: Content; attachments?: Attachment[] }
}

/**
 * What the form of a request is kept as on the device. When the user has to sign in again while it is half filled, it is
 * kept by itself.
 */
export function useDraft<Content extends object, Attachment>(form: Form<Content, Attachment>) {
  const { drafts, draftId, manager, isChanged, write } = form
  const username = useAppSelector((state) => state.authReducer.username)
  const kept = useRef({ id: draftId, mayBeSent: false, isSent: false })

  async function save(): Promise<void> {
    const { content, attachments } = write()
    const { id, mayBeSent } = kept.current
    kept.current.id = await drafts.save(draftOwner(username, manager), id, content, attachments, mayBeSent)
  }

  const keep = useEffectEvent(async () => {
    if (kept.current.isSent) return false
    await save()
  })
  useEffect(() => (isChanged ? keepAtLock(() => keep()) : undefined), [isChanged])

  return {
    save,

    /** Whether the request was sent before without a reply. */
    async mayBeSent(): Promise<boolean> {
      const { id, mayBeSent } = kept.current
      if (id !== undefined && !mayBeSent) kept.current.mayBeSent = await drafts.mayBeSent(id)
      return kept.current.mayBeSent
    },

    /** The request got no reply: who opens its draft again has to know. */
    async noteLost(): Promise<void> {
      kept.current.mayBeSent = true
      if (kept.current.id !== undefined) await save()
    },

    /** The request was sent, and must not be found among the drafts, even if the application ends now. */
    async noteSent(): Promise<void> {
      kept.current.isSent = true
      if (kept.current.id !== undefined) await drafts.remove(kept.current.id)
    },
  }
}

export type FormDraft = Omit<ReturnType<typeof useDraft>, 'save'>
