import { useEffect, useEffectEvent } from 'react'

import { type SceneKey, useScene } from '../platform/navigation'
import { t } from '../texts/translator'
import { notify } from '../ui/dialogs'
import { closeForm } from './closeForm'

interface Saving {
  /** Makes sure. */
  ask: () => Promise<boolean>
  write: () => Promise<unknown>
  /** The good news. */
  done: string
  /** The module's home, above which the drafts open. */
  home: SceneKey
  openDrafts: () => void
}

/**
 * Keeps the form of a request on the device, complete or not, and shows it among the drafts. `loadDrafts` fetches the code of
 * their list: by then there may be no connection that brings it to a browser.
 */
export function useDraftSaving(loadDrafts: () => Promise<unknown>) {
  const form = useScene()
  const prepare = useEffectEvent(() => void loadDrafts().catch(() => {}))
  useEffect(() => prepare(), [])

  return async function save({ ask, write, done, home, openDrafts }: Saving): Promise<void> {
    if (!(await ask())) return
    try {
      await write()
    } catch (error) {
      return notify(t('common.error'), error instanceof Error ? error.message : error)
    }
    await notify(done)
    if (closeForm(form, home)) openDrafts()
  }
}
