import { useEffect, useEffectEvent } from 'react'

import { bugsnagNotify } from '../platform/crashReports'
import { stack, useScene } from '../platform/navigation'
import { onLeave } from '../platform/onLeave'
import { isChoosingPicture } from '../platform/pickers'
import type { CopyNotes } from './draftStore'

interface FormCopy {
  /** Something was entered that isn't kept anywhere else. */
  isChanged: boolean
  save: (notes: CopyNotes) => Promise<void>
  drop: () => Promise<void>
}

/**
 * While the user is in another application, the phone may end this one. So each time they leave, the form is copied; with
 * the form its copy goes, too. Those that are left at the next start become drafts: see `restoreCopies`.
 */
export function useFormCopy({ isChanged, save, drop }: FormCopy) {
  const scene = useScene()

  const copy = useEffectEvent(async () => {
    // Whoever is taking a picture needs the form for it, even a blank one.
    const awaits_picture = isChoosingPicture() && scene.isOnTop()
    if (isChanged || awaits_picture) await save({ is_changed: isChanged, awaits_picture })
  })
  const dropCopy = useEffectEvent(drop)

  useEffect(() => {
    let copying: Promise<unknown> | undefined
    const stop = onLeave(() => (copying = copy().catch(bugsnagNotify)))
    return () => {
      stop()
      // Android may also take down everything that is on the screen, which closes no form.
      if (stack().length > 0) copying?.then(dropCopy).catch(bugsnagNotify)
    }
  }, [])
}
