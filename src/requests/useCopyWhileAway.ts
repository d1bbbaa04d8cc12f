import { useEffect, useEffectEvent, useRef } from 'react'

import { bugsnagNotify } from '../platform/crashReports'
import { stack, useScene } from '../platform/navigation'
import { onLeave } from '../platform/onLeave'
import { isChoosingPicture } from '../platform/pickers'

interface Form {
  /** Something was entered that isn't kept anywhere else. */
  isChanged: boolean
  /** Another function as soon as the form holds something else. */
  write: () => unknown
  save: (awaitsPicture: boolean) => Promise<void>
  drop: () => Promise<void>
}

/**
 * Leaves a copy of a half-filled form behind when the user leaves the application, since the phone may end it then: behind
 * its camera, for one. The copy lasts no longer than the form. One whose user has gone for a picture needs it even when it
 * is blank.
 */
export function useCopyWhileAway({ isChanged, write, save, drop }: Form) {
  const { isOnTop } = useScene()
  /** What the copy holds: attachments may weigh many megabytes, and aren't written again for nothing. */
  const copied = useRef<{ write: () => unknown; awaitsPicture: boolean }>(undefined)

  const hasCopy = () => copied.current !== undefined

  const forget = useEffectEvent(async () => {
    if (!hasCopy()) return
    copied.current = undefined
    await drop()
  })

  const leave = useEffectEvent(async () => {
    const awaitsPicture = isChoosingPicture() && isOnTop()
    if (!isChanged && !awaitsPicture) return forget()
    if (copied.current?.write === write && copied.current.awaitsPicture === awaitsPicture) return
    copied.current = { write, awaitsPicture }
    await save(awaitsPicture).catch((error) => {
      bugsnagNotify(error)
      copied.current = undefined
    })
    // The form may have been closed while it was being written.
    if (!hasCopy()) await drop()
  })

  useEffect(() => {
    const stop = onLeave(() => void leave())
    return () => {
      stop()
      // Android may also take down everything that is on the screen, which closes no form.
      if (stack().length > 0) forget().catch(bugsnagNotify)
    }
  }, [isChanged])
}
