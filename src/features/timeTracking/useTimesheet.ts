import { timeTrackingActionExecute } from '../../actions/timeTracking'
import { maybe, record, text } from '../../api/readers'
import { recordsChanged } from '../../api/recordChanges'
import { as, type Reply } from '../../api/reply'
import { rememberSession } from '../../api/session'
import { useCall } from '../../api/useCall'
import { briefly } from '../../platform/briefly'
import { device } from '../../platform/device'
import { t } from '../../texts/translator'
import { type Place, readPlace, RECENT } from './office/readPlace'
import { type ProcessFlag, Step, type Timesheet, timesheetFrom } from './Timesheet'

const zoneQuery = () => `?curr_timezone=${device.timeZone}`

const hasTaken = ({ is_clock_in, summary }: Timesheet, step: ProcessFlag): boolean => {
  if (step === Step.clockIn) return is_clock_in
  if (step === Step.clockOut) return !is_clock_in
  return summary.at(-1)?.status_code === step
}

/** How a step of a session went. */
export interface StepOutcome {
  isTaken: boolean
  /** Why it was not. */
  message: string
  /** When the server took the step: "17:05:30". */
  time?: string
  /** What the server holds, where the step's own reply doesn't tell. */
  timesheet?: Timesheet
}

interface Steps {
  underWay?: { step: ProcessFlag; outcome: Promise<StepOutcome> }
  /** The last step got no reply, and nobody could say yet whether it had arrived. */
  isUnsure: boolean
  /** Of the session that they belong to. */
  goesOn: () => boolean
}

const noSteps = (): Steps => ({ underWay: undefined, isUnsure: false, goesOn: rememberSession() })

/** Outlive a screen, since the user may leave it and try again from another. */
const steps = noSteps()

/** The user's time tracking at the server, and the steps that change it. */
export function useTimesheet() {
  const { busy, call, track } = useCall()
  /** For a look that may go on when the user has been told already: it doesn't keep the screen busy. */
  const { call: callUnseen } = useCall()

  async function load(send = call): Promise<Reply<Timesheet>> {
    const reply = await send(timeTrackingActionExecute, 'get_timetrackingTimesheet', { queryString: zoneQuery() })
    if (!reply.ok) return reply
    const data = timesheetFrom(reply.body)
    return data ? { ...reply, data } : { ok: false, message: t('common.please_retry') }
  }

  /** What has become of a step that may have arrived. */
  async function lookUp(step: ProcessFlag, message: string): Promise<StepOutcome> {
    const held = await briefly(load(callUnseen))
    const timesheet = held?.ok ? held.data : undefined
    steps.isUnsure = !timesheet
    return { isTaken: Boolean(timesheet && hasTaken(timesheet, step)), message, timesheet }
  }

  async function send(step: ProcessFlag, details: object, place?: Place): Promise<StepOutcome> {
    const { latitude, longitude, ipAddress = '' } = place ?? (await readPlace(RECENT))
    const reply = await call(timeTrackingActionExecute, 'post_timetrackingClockIn', {
      process_flag: step,
      ip_address: ipAddress,
      latitude,
      longitude,
      queryString: zoneQuery(),
      ...details,
    }).then(as(record({ time: maybe(text) })))
    if (reply.ok) return { isTaken: true, message: reply.message, time: reply.data.time }
    const isWordless = reply.body && !reply.body.words
    const message = isWordless && step === Step.clockIn ? t('timetracking.timetracking_clock_in_error') : reply.message
    const outcome = await lookUp(step, message)
    // After a refusal the session may have changed elsewhere, but not through this step.
    return reply.body ? { ...outcome, isTaken: false } : outcome
  }

  /** Sends the step, but not before it is known what has become of the one before. */
  async function take(step: ProcessFlag, details: object, place?: Place): Promise<StepOutcome> {
    await steps.underWay?.outcome
    if (steps.isUnsure) {
      const held = await lookUp(step, t('common.please_retry'))
      if (held.isTaken || !held.timesheet) return held
    }
    return send(step, details, place)
  }

  /**
   * Takes the session one step further. Nothing counts twice: a step whose reply was lost is looked up before another is
   * sent, and the second of two quick taps shares what becomes of the first.
   */
  async function clock(step: ProcessFlag, details: object, place?: Place): Promise<StepOutcome> {
    // What the last user of the phone was waiting for never comes.
    if (!steps.goesOn()) Object.assign(steps, noSteps())
    if (steps.underWay?.step === step) return track(steps.underWay.outcome)
    const mine = { step, outcome: take(step, details, place) }
    steps.underWay = mine
    try {
      return await track(mine.outcome)
    } finally {
      if (steps.underWay === mine) steps.underWay = undefined
      recordsChanged()
    }
  }

  return { busy, load: () => load(), clock }
}
