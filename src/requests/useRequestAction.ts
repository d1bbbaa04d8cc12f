import { useState } from 'react'

import type { Reply } from '../api/useCall'
import { t } from '../texts/translator'
import { askRemarks, notify } from '../ui/dialogs'
import { backToReloadedList, topScenes } from './backToReloadedList'

/** What can be done with a request: a decision, a withdrawal, a cancellation. */
export interface RequestAction {
  /** Asks for remarks first, with this button to go on. */
  remarks?: { confirmText: string; isRequired?: boolean }
  /** Makes sure; nothing is sent unless it says yes. */
  ask: () => Promise<boolean>
  send: (remarks: string) => Promise<Reply<unknown>>
  /** The title under which the user hears why it didn't happen. */
  failureTitle: string
  /** Title and text of the good news. */
  done: [title: string, message?: string]
}

/**
 * Does one thing with a request, from the first question to the way back to its list. When the user thinks better of
 * it, or the server refuses or stays silent, the summary stays and so do the remarks.
 */
export function useRequestAction() {
  const [kept, keep] = useState('')

  return async function run({ remarks, ask, send, failureTitle, done }: RequestAction): Promise<void> {
    const given = remarks
      ? await askRemarks({
          description: t('common.remarks'),
          heading: t('common.remarks'),
          placeholder: t('common.enter_remarks'),
          confirmText: remarks.confirmText,
          required: remarks.isRequired ? t('leaves.team_request.required_remarks') : undefined,
          kept: { remarks: kept, keep },
        })
      : ''
    if (given === null || !(await ask())) return
    const scenes = topScenes()
    const reply = await send(given)
    if (!reply.ok) return notify(failureTitle, reply.message)
    await notify(...done)
    backToReloadedList(scenes)
  }
}
