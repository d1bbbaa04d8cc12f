import { useEffect, useEffectEvent } from 'react'

import { firebaseLogEvent, firebaseSetCurrentScreen } from '../platform/analytics'

/** What analytics calls a screen, and the event of its opening. */
export interface ScreenView {
  sceneName: string
  className: string
  logEvent?: string
  parameters?: Record<string, string>
}

/** Tells analytics once that a screen has opened. Screens inside `ScreenLayout` leave that to it. */
export function useScreenView(view?: ScreenView): void {
  const report = useEffectEvent(() => {
    if (!view) return
    firebaseSetCurrentScreen(view.sceneName, view.className)
    if (view.logEvent) firebaseLogEvent(view.logEvent, view.parameters)
  })
  useEffect(() => report(), [])
}
