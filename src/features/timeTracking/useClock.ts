import { useEffect, useRef } from 'react'

import { timeTrackingActionExecute } from '../../actions/timeTracking'
import { type Id, isSame } from '../../api/byValue'
import { createSender } from '../../api/createSender'
import { maybe, record, text } from '../../api/readers'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { as, atHand, isUnanswered, notSent, type Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useWaiting } from '../../api/useWaiting'
import { t } from '../../texts/translator'
import { todaysDate } from '../../ui/calendarDates'
import { mayRepeat, notify, notifyFailure } from '../../ui/dialogs'
import { lookForWhereabouts, Patience, readWhereabouts, type Whereabouts } from './office/readWhereabouts'
import { hasTaken, knownAfter, noteStep, wordsForTaken } from './steps'
import { type ProcessFlag, Step, type Timesheet } from './Timesheet'
import { useTimesheet, zoneQuery } from './useTimesheet'

interface Details {
  /** Of the session, or of the shift. */
  team_id?: Id | null
  rostering_team_id?: Id | null
  [detail: string]: unknown
}

/** How the user's session stands once a step was taken, here or elsewhere, or the server has refused it. */
interface StepResult {
  timesheet?: Timesheet
  /** Why the step doesn't count, for the user. */
  fault?: string
  /** What was sent for it. The user may have changed some of that since. */
  sent?: Details
}

/** Milliseconds after which a step would count for another time than the one at which it was agreed to. */
export const LATE = 120_000

/** Outlives a screen, since the user may leave it and try again from another. */
const sendStep = createSender<StepResult>(() => mayRepeat(t('timetracking.header')))

/** Takes the place of a reply when the user has gone back before the step could be sent. */
const GIVEN_UP = notSent()

/** Takes the user's session from one step to the next: the clock-in, a break and its end, the clock-out. */
export function useClock(patience = Patience.short) {
  const { busy, call, track } = useCall()
  const { load } = useTimesheet()
  const { rememberWish } = useWaiting()
  const findWhereabouts = useRef<() => Promise<Whereabouts>>(readWhereabouts)
  useEffect(() => {
    findWhereabouts.current = lookForWhereabouts(patience)
  }, [patience])

  /** Sends a step that the session of the given timesheet doesn't have yet, as far as the server tells. */
  async function post(
    timesheet: Timesheet | undefined,
    step: ProcessFlag,
    details: Details,
    { latitude, longitude, ipAddress = '' }: Whereabouts,
  ): Promise<Reply<StepResult>> {
    const reply = await call(timeTrackingActionExecute, 'post_timetrackingClockIn', {
      process_flag: step,
      ip_address: ipAddress,
      latitude,
      longitude,
      queryString: zoneQuery(),
      ...details,
    }).then(as(record({ time: maybe(text) })))
    if (reply.ok) {
      const after = timesheet ? noteStep(timesheet, step, reply.data.time) : knownAfter(step)
      return atHand({ timesheet: after, sent: details })
    }
    if (isUnanswered(reply)) return reply
    const isWordless = step === Step.clockIn && !reply.body?.words
    const fault = isWordless ? t('timetracking.timetracking_clock_in_error') : reply.message
    return atHand({ timesheet, fault, sent: details })
  }

  /** Has a step sent once, if it is still due by then. Nothing comes back when the user gives it up. */
  async function take(
    step: ProcessFlag,
    details: Details,
    checked?: Whereabouts,
    known?: Timesheet,
  ): Promise<Reply<StepResult> | undefined> {
    const { team_id, rostering_team_id = team_id } = details
    const isWanted = rememberWish()
    const agreedAt = Date.now()
    const whereabouts = checked ?? (await findWhereabouts.current())
    if (!isWanted()) return undefined

    /** The session, if the server says how it stands. Without any answer only a clock-out is tried: the hours would run on. */
    async function look(): Promise<Reply<Timesheet | undefined>> {
      const held = await load()
      return held.ok || (!held.body && step !== Step.clockOut) ? held : atHand(undefined)
    }

    // Tomorrow the same step is another one.
    const reply = await sendStep([todaysDate(), step, rostering_team_id], {
      async send() {
        // The session may have gone on elsewhere, and a step that comes twice counts twice.
        const held = await look()
        if (!isWanted()) return GIVEN_UP
        if (!held.ok) return notSent(held.message)
        const timesheet = held.data
        if (timesheet && hasTaken(timesheet, step)) {
          return atHand({ timesheet, fault: wordsForTaken(timesheet, step) })
        }
        // A phone that was put away goes on hours later: no time to begin anything, but still one to clock out.
        const isLate = step !== Step.clockOut && Date.now() - agreedAt > LATE
        if (isLate) return notSent(t('timetracking.not_recorded_description'))
        return post(timesheet ?? known, step, details, whereabouts)
      },
      async find() {
        const held = await look()
        if (!held.ok) return held
        const timesheet = held.data
        const isSameTeam = isSame(timesheet?.clock_in_team_id, rostering_team_id ?? '')
        return atHand(timesheet && isSameTeam && hasTaken(timesheet, step) ? { timesheet, sent: details } : undefined)
      },
    })
    // This attempt may have joined that of another screen, where the user gave up the same step.
    if (reply === GIVEN_UP) return isWanted() ? take(step, details, checked, known) : undefined
    recordsMayHaveChanged(reply)
    // Nor does the reply to a wrong code, or to other words, say anything of these.
    const { sent = details } = reply.ok ? reply.data : {}
    if (JSON.stringify(sent) === JSON.stringify(details)) return reply
    return isWanted() ? take(step, details, checked, known) : undefined
  }

  /**
   * Sends a step with the whereabouts that were checked for it, or else with what the device knows, and yields the session
   * after it. `known` is the session on the screen, for when the server can't say how it stands. The user is told why it
   * doesn't count. Nothing is sent, and nothing comes back, when they have gone back before it could be.
   */
  async function clock(...[step, ...about]: Parameters<typeof take>): Promise<Timesheet | undefined> {
    const reply = await track(take(step, ...about))
    if (!reply) return undefined
    if (!reply.ok) return void (await notifyFailure(reply, t('timetracking.not_recorded'), t('common.may_be_done')))
    const { timesheet, fault } = reply.data
    if (fault !== undefined) await notify(t(step === Step.clockIn ? 'common.error' : 'common.oops'), fault)
    return timesheet
  }

  return { busy, clock }
}
