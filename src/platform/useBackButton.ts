import { useEffect, useEffectEvent } from 'react'

import { onBackButton } from './backButton'
import { useScene } from './navigation'

/** Has the phone's back button do something else than close the scene, as long as that is on top and there is something. */
export function useBackButton(goBack: (() => void) | undefined): void {
  const { isOnTop } = useScene()
  const press = useEffectEvent(() => {
    if (!goBack || !isOnTop()) return false
    goBack()
    return true
  })
  // Listens but once: whatever opens later, such as a search, listens later, and hears of the press first.
  useEffect(() => onBackButton(() => press()), [])
}
