import { useEffect, useRef } from 'react'

import { timeTrackingActionExecute } from '../../actions/timeTracking'
import { type Id, isSame } from '../../api/byValue'
import { createSender } from '../../api/createSender'
import { maybe, record, text } from '../../api/readers'
import { recordsChanged } from '../../api/recordChanges'
import { as, atHand, type Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useWaiting } from '../../api/useWaiting'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { FRESH, heldPlace, type Place, readPlace, RECENT } from './office/readPlace'
import { type ProcessFlag, Step, type Timesheet } from './Timesheet'
import { useTimesheet, zoneQuery } from './useTimesheet'

interface Details {
  /** Of the session, or of the shift. */
  team_id?: Id | null
  rostering_team_id?: Id | null
  [detail: string]: unknown
}

/** What the server says to a step that counts. */
interface Taken {
  /** "17:05:30" */
  time?: string
  /** Where the step's own reply was lost. */
  timesheet?: Timesheet
}

/** How a step went. Of one that doesn't count, the timesheet shows what does. */
interface Outcome extends Taken {
  isTaken: boolean
}

/** Outlives a screen, since the user may leave it and try again from another. */
const sendStep = createSender<Taken>()

/** Counts the steps that were taken from this phone. */
let stepsTaken = 0

const refusal = (message: string): Reply<never> => ({ ok: false, body: {}, message })

/** The user had left before the step could be sent. */
const NOT_SENT = refusal('')

const hasTaken = ({ is_clock_in, summary }: Timesheet, step: ProcessFlag): boolean => {
  if (step === Step.clockIn) return is_clock_in
  if (step === Step.clockOut) return !is_clock_in
  return summary.at(-1)?.status_code === step
}

/** Why a step isn't taken once more with other details. */
const takenBefore = ({ team }: Timesheet, step: ProcessFlag): string =>
  step === Step.clockIn && team
    ? t('timetracking.already_clocked_in', { team: team.name })
    : t('timetracking.already_recorded')

/** Takes the user's session from one step to the next. */
export function useClock() {
  const { isOnTop } = useScene()
  const { busy, call, track } = useCall()
  const { load } = useTimesheet()
  const { waitFor } = useWaiting()
  /** Up to which step the user has seen the session here. */
  const seen = useRef(stepsTaken)

  // So that the device holds its position by the time of the first step.
  useEffect(() => void readPlace(FRESH), [])

  /** Whether another screen has taken a step since, such as one that the user left while it was sending. */
  const hasMovedOn = () => seen.current !== stepsTaken

  async function take(step: ProcessFlag, details: Details, place?: Place): Promise<Reply<Taken> | undefined> {
    const { team_id, rostering_team_id = team_id } = details

    async function findPlace(): Promise<Place> {
      return place ?? (step === Step.clockOut ? readPlace(RECENT) : heldPlace())
    }

    async function send(): Promise<Reply<Taken>> {
      if (hasMovedOn()) {
        const held = await waitFor(load())
        if (!held) return NOT_SENT
        if (!held.ok) return refusal(held.message)
        if (hasTaken(held.data, step)) return refusal(takenBefore(held.data, step))
      }
      const where = await waitFor(findPlace())
      if (!where) return NOT_SENT
      const { latitude, longitude, ipAddress = '' } = where
      const reply = await call(timeTrackingActionExecute, 'post_timetrackingClockIn', {
        process_flag: step,
        ip_address: ipAddress,
        latitude,
        longitude,
        queryString: zoneQuery(),
        ...details,
      }).then(as(record({ time: maybe(text) })))
      if (reply.ok) stepsTaken += 1
      const isWordless = !reply.ok && reply.body && !reply.body.words
      return isWordless && step === Step.clockIn ? refusal(t('timetracking.timetracking_clock_in_error')) : reply
    }

    const reply = await sendStep([step, details], {
      send,
      async find() {
        const held = await load()
        if (!held.ok) return held
        const isSameTeam = isSame(held.data.clock_in_team_id, rostering_team_id ?? '')
        if (!isSameTeam || !hasTaken(held.data, step)) return atHand(undefined)
        stepsTaken += 1
        return atHand({ timesheet: held.data })
      },
    })
    if (reply !== NOT_SENT) return reply
    // Here it is still wanted: it had joined the same step of a screen that the user has left.
    return isOnTop() ? take(step, details, place) : undefined
  }

  /**
   * Sends a step with the place where it was checked, or else with what the device knows. The user is told why it doesn't
   * count. Nothing is sent, and nothing comes back, when they have left before it could be.
   */
  async function clock(...[step, details, place]: Parameters<typeof take>): Promise<Outcome | undefined> {
    const reply = await track(take(step, details, place))
    if (!reply) return undefined
    if (reply.ok) seen.current = stepsTaken
    recordsChanged()
    if (reply.ok) return { isTaken: true, ...reply.data }
    // After a refusal the session may have changed elsewhere.
    const held = reply.body && (await track(load()))
    await notify(t(step === Step.clockIn ? 'common.error' : 'common.oops'), reply.message)
    return { isTaken: false, timesheet: held?.ok ? held.data : undefined }
  }

  return { busy, clock, hasMovedOn }
}
