import { spacesActionExecute } from '../../actions/spaces'
import { isUnchanged } from '../../api/isUnchanged'
import { flag, id, list, moment, number, record, text, type ValueOf } from '../../api/readers'
import type { Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { t } from '../../texts/translator'

/** A place of the company with desks that people share. */
export const spaceEntry = record({
  id,
  name: text,
  /** 0 where there is always room. */
  capacity: number,
  /** How many places there are; without it nobody counts them. */
  available_capacity: number,
  actives_count: number,
  /** What the QR code at the space says. */
  check_in_data: text,
})
export type SpaceEntry = ValueOf<typeof spaceEntry>

export const activeSpaceCheckin = record({
  name: text,
  /** In `check_in_timezone`. */
  check_in: moment,
  check_in_timezone: text,
  space_id: id,
})
export type ActiveSpaceCheckin = ValueOf<typeof activeSpaceCheckin>

/** Where the user is checked in; or where they could. */
interface SpacesState {
  running?: ActiveSpaceCheckin
  spaces: SpaceEntry[]
}

const activeCheckins = record({ check_in_status: flag, check_in_list: list(spaceEntry) })

/** The check-in that the user has ended. The server may go on telling of it for some seconds. */
let ended: ActiveSpaceCheckin | undefined
export const noteCheckOut = (checkin?: ActiveSpaceCheckin) => void (ended = checkin)

export async function fetchSpaces(call: Call): Promise<Reply<SpacesState>> {
  const reply = await call(spacesActionExecute, 'get_activeCheckins')
  if (!reply.ok) return reply
  const { check_in_status, check_in_list } = activeCheckins(reply.data)
  const running = check_in_status ? activeSpaceCheckin(reply.data) : undefined
  const isOld = running && isUnchanged(running, ended)
  if (!reply.data || isOld) return { ok: false, message: t(isOld ? 'space.checked_out' : 'common.please_retry') }
  // The next one may have begun in the same minute, and look the same.
  if (!running) ended = undefined
  return { ...reply, data: { running, spaces: check_in_list } }
}

const GREEN = '#4caf50'
const AMBER = '#ff9d00'
const RED = '#e53935'

/** How full a space is; nothing where nobody counts. */
export function occupancyOf({ actives_count: people = 0, available_capacity: places = 0 }: SpaceEntry) {
  if (places <= 0) return undefined
  const isFull = people >= places
  return { label: `${people} of ${places}`, isFull, color: isFull ? RED : people * 2 >= places ? AMBER : GREEN }
}
