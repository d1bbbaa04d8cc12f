/*
 * Drives a lock through fake time and checks for which reasons it falls. Each row acts on a fresh
 * lock; `isPaying` forbids the fall and `fallen` collects the reasons, both shared with the
 * helpers and reset before every test.
 */
import { createLock, type LockReason } from './createLock'

const MINUTE = 60_000
const wait = (minutes: number) => jest.advanceTimersByTime(minutes * MINUTE)

let isPaying = false
let fallen: LockReason[] = []
const newLock = () => createLock({ isForbidden: () => isPaying, fall: (reason) => fallen.push(reason) })
type Lock = ReturnType<typeof newLock>

/** The user looks at another application for so long. No timer runs meanwhile. */
function lookElsewhere(lock: Lock, minutes: number) {
  lock.noteUse()
  // Moves the clock without firing timers, so `look` alone has to notice the pause. A minus sets
  // the clock back: -1 gives a pause of -60000, beyond the 10000 allowed, while -0.1 gives -6000
  // and passes.
  jest.setSystemTime(Date.now() + minutes * MINUTE)
  lock.look()
}

function pay(lock: Lock, work: () => void) {
  isPaying = true
  work()
  expect(fallen).toEqual([])
  isPaying = false
  // What came due during the payment has stayed overdue and falls now.
  lock.look()
}

beforeEach(() => {
  jest.useFakeTimers()
  isPaying = false
  fallen = []
})

test.each<[string, LockReason[], (lock: Lock) => void]>([
  ['nobody touches it for nine minutes', [], () => wait(9)],
  ['nobody touches it for ten', ['pause'], () => wait(10)],
  ['a touch postpones it', [], (lock) => [wait(9), lock.noteUse(), wait(9)]],
  ['it was left for ten minutes', ['pause'], (lock) => lookElsewhere(lock, 10)],
  ['it was left for a moment, and nobody touches it then', ['pause'], (lock) => [lookElsewhere(lock, 1), wait(9)]],
  ['the clock is set back', ['pause'], (lock) => lookElsewhere(lock, -1)],
  ['the phone sets its clock right', [], (lock) => lookElsewhere(lock, -0.1)],
  [
    'a touch comes before a timer that has slept',
    ['pause'],
    (lock) => [jest.setSystemTime(Date.now() + 11 * MINUTE), lock.noteUse()],
  ],
  ['a payment page is open for hours', ['pause'], (lock) => pay(lock, () => [wait(180), lock.noteUse(), wait(1)])],
  ['a payment is done in time', [], (lock) => pay(lock, () => wait(5))],
  ['somebody signs in elsewhere', ['otherDevice'], (lock) => lock.demand('otherDevice')],
  ['the same during a payment', ['otherTab'], (lock) => pay(lock, () => [lock.demand('otherTab'), lock.noteUse()])],
])('when %s, it falls for %j', (_, reasons, live) => {
  const lock = newLock()
  // Starts the timer, which creating the lock doesn't do.
  lock.look()
  live(lock)
  expect(fallen).toEqual(reasons)
})
