import { useEffect, useState } from 'react'
import { AppState } from 'react-native'

import { onSessionEnded } from '../api/apiClient'
import { briefly } from '../platform/briefly'
import { keepInput } from '../platform/keptInput'
import { entries, findEntry, isSignedIn, onStackChange, refresh, reset } from '../platform/navigation'
import { onOtherUser, restart } from '../platform/otherTabs'
import { storage } from '../platform/storage'
import { createLock, type LockReason } from './createLock'
import { isPaying } from './isPaying'

/** Says on the sign-in screen for whom forms have been kept. The user may have signed in again by now. */
export function tellFormsKept(inputKeptFor: string[]): void {
  const screen = findEntry('ReLoginContainer')
  if (screen && inputKeptFor.length > 0) refresh({ inputKeptFor }, screen)
}

async function fall(reason: LockReason): Promise<void> {
  if (reason === 'otherTab') {
    await briefly(keepInput())
    return restart()
  }
  if (!isSignedIn()) return
  // The forms are read at once; the screen doesn't wait until all is written.
  const kept = keepInput()
  reset('ReLoginContainer', { unauthenticated: reason === 'otherDevice' })
  tellFormsKept(await kept)
}

/** Only a payment that the user is looking at holds the lock back. Of one below another scene they hear later. */
const isForbidden = () => isPaying(entries().slice(-1))

/** Has the user sign in again when it is time. Yields what is to run whenever they touch the application. */
export function useLock(): () => void {
  const [lock] = useState(() => createLock({ isForbidden, fall }))

  useEffect(() => {
    // Late answers to calls of a session that the user has already left or renewed change nothing.
    onSessionEnded(async (refused) => {
      if (refused === (await storage.get('account_login'))?.token) lock.demand('otherDevice')
    })
    const subscription = AppState.addEventListener('change', (state) =>
      state === 'active' ? lock.look() : lock.noteUse(),
    )
    const endings = [onStackChange(lock.look), onOtherUser(() => lock.demand('otherTab')), () => subscription.remove()]
    lock.look()
    return () => [...endings, lock.stop].forEach((end) => end())
  }, [lock])

  return lock.noteUse
}
