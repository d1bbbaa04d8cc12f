import { useEffect } from 'react'

import { onBackButton } from '../platform/backButton'
import { current, pop, type SceneKey } from '../platform/navigation'
import { t } from '../texts/translator'
import { warn } from './dialogs'

/**
 * Leaves a screen, after a question when something that was entered would be lost. The phone's back button does it from
 * here; the returned function is for the arrow in the header.
 */
export function useGuardedBack(scene: SceneKey, isChanged: boolean, leave: () => void = pop): () => void {
  async function goBack() {
    if (!isChanged || (await warn(t('alert.leaves.submit_cancel')))) leave()
  }

  useEffect(() =>
    onBackButton(() => {
      if (current()?.scene !== scene) return false
      void goBack()
      return true
    }),
  )

  return () => void goBack()
}
