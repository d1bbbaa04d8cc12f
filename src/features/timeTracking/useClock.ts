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
import { notify, notifyFailure } from '../../ui/dialogs'
import { afterStep } from './afterStep'
import { lookForPlace, Patience, type Place, readPlace } from './office/readPlace'
import { type ProcessFlag, Step, type Timesheet } from './Timesheet'
import { useTimesheet, zoneQuery } from './useTimesheet'

interface Details {
  /** Of the session, or of the shift. */
  team_id?: Id | null
  rostering_team_id?: Id | null
  [detail: string]: unknown
}

/** What has become of a step. */
interface Outcome {
  /** The session after it, as far as it is known. */
  timesheet: Timesheet
  /** Why it doesn't count. */
  fault?: string
}

/** Milliseconds after which a step would count for another time than the one at which it was agreed to. */
export const LATE = 120_000

/** Outlives a screen, since the user may leave it and try again from another. */
const sendStep = createSender<Outcome>()

/** The user had gone back before the step could be sent. */
const HAS_LEFT = notSent()

const hasTaken = ({ is_clock_in, summary }: Timesheet, step: ProcessFlag): boolean => {
  if (step === Step.clockIn) return is_clock_in
  if (step === Step.clockOut) return !is_clock_in
  return summary.at(-1)?.status_code === step
}

/** What the user has to hear of a step that was taken before. A break is the same, whoever began it. */
function takenBefore({ team }: Timesheet, step: ProcessFlag): string | undefined {
  if (step === Step.clockIn && team) return t('timetracking.already_clocked_in', { team: team.name })
  return step === Step.clockIn || step === Step.clockOut ? t('timetracking.already_recorded') : undefined
}

/** Takes the user's session from one step to the next. */
export function useClock(patience = Patience.short) {
  const { busy, call, track } = useCall()
  const { load } = useTimesheet()
  const { begin } = useWaiting()
  const findPlace = useRef<() => Promise<Place>>(readPlace)
  useEffect(() => {
    findPlace.current = lookForPlace(patience)
  }, [patience])

  async function take(step: ProcessFlag, details: Details, place?: Place): Promise<Reply<Outcome> | undefined> {
    const { team_id, rostering_team_id = team_id } = details
    const isWanted = begin()
    const agreedAt = Date.now()
    const where = place ?? (await findPlace.current())
    if (!isWanted()) return undefined

    /** Looks right before: the session may have gone on elsewhere, and a step that comes twice counts twice. */
    async function send(): Promise<Reply<Outcome>> {
      const held = await load()
      if (!isWanted()) return HAS_LEFT
      if (!held.ok) return notSent(held.message)
      const timesheet = held.data
      if (hasTaken(timesheet, step)) return atHand({ timesheet, fault: takenBefore(timesheet, step) })
      // A phone that was put away goes on hours later: no time to begin anything, but still one to clock out.
      const isLate = step !== Step.clockOut && Date.now() - agreedAt > LATE
      if (isLate) return notSent(t('timetracking.not_recorded_description'))

      const { latitude, longitude, ipAddress = '' } = where
      const reply = await call(timeTrackingActionExecute, 'post_timetrackingClockIn', {
        process_flag: step,
        ip_address: ipAddress,
        latitude,
        longitude,
        queryString: zoneQuery(),
        ...details,
      }).then(as(record({ time: maybe(text) })))
      if (reply.ok) return atHand({ timesheet: afterStep(timesheet, step, reply.data.time) })
      if (isUnanswered(reply)) return reply
      const isWordless = step === Step.clockIn && !reply.body?.words
      return atHand({ timesheet, fault: isWordless ? t('timetracking.timetracking_clock_in_error') : reply.message })
    }

    const reply = await sendStep([step, details], {
      send,
      async find() {
        const held = await load()
        if (!held.ok) return held
        const isSameTeam = isSame(held.data.clock_in_team_id, rostering_team_id ?? '')
        return atHand(isSameTeam && hasTaken(held.data, step) ? { timesheet: held.data } : undefined)
      },
    })
    // It may have joined the same step of a screen that the user had left.
    if (reply === HAS_LEFT) return isWanted() ? take(step, details, place) : undefined
    recordsMayHaveChanged(reply)
    return reply
  }

  /**
   * Sends a step with the place where it was checked, or else with what the device knows, and yields the session after
   * it. The user is told why it doesn't count. Nothing is sent, and nothing comes back, when they have gone back before it
   * could be.
   */
  async function clock(...[step, details, place]: Parameters<typeof take>): Promise<Timesheet | undefined> {
    const reply = await track(take(step, details, place))
    if (!reply) return undefined
    if (!reply.ok) return void (await notifyFailure(reply, t('timetracking.not_recorded')))
    const { timesheet, fault } = reply.data
    if (fault !== undefined) await notify(t(step === Step.clockIn ? 'common.error' : 'common.oops'), fault)
    return timesheet
  }

  return { busy, clock }
}
