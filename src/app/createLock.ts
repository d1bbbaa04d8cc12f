/** Milliseconds without use after which a signed-in user has to sign in again. */
const LONGEST_PAUSE = 600000

/** Milliseconds by which a phone may set its own clock back, to have it right. */
const CORRECTION = 10000

/** Why the user has to sign in again: for a pause, or because of a sign-in on another device or in another tab. */
export type LockReason = 'pause' | 'otherDevice' | 'otherTab'

interface Surroundings {
  isForbidden: () => boolean
  fall: (reason: LockReason) => void
}

/** The lock falls when it is due. Where that is forbidden it stays overdue, whatever the user does meanwhile. */
export function createLock({ isForbidden, fall }: Surroundings) {
  let lastUse = Date.now()
  let overdue: LockReason | undefined
  let timer: ReturnType<typeof setTimeout> | undefined

  /** Lets the lock fall if it is due and not forbidden. Runs whenever either may have changed. */
  function look(): void {
    const pause = Date.now() - lastUse
    // Somebody may have set the clock back.
    if (pause < -CORRECTION || pause >= LONGEST_PAUSE) overdue ??= 'pause'
    clearTimeout(timer)
    if (!overdue) timer = setTimeout(look, LONGEST_PAUSE - pause)
    else if (!isForbidden()) {
      const reason = overdue
      overdue = undefined
      lastUse = Date.now()
      timer = setTimeout(look, LONGEST_PAUSE)
      fall(reason)
    }
  }

  return {
    look,

    /** The user touches the application, or leaves it. */
    noteUse(): void {
      look()
      lastUse = Date.now()
    },

    demand(reason: LockReason): void {
      overdue = reason
      look()
    },

    stop: () => clearTimeout(timer),
  }
}
