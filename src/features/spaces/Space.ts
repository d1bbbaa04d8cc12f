import { spacesActionExecute } from '../../actions/spaces'
import { type Id, isOn } from '../../api/byValue'
import { recordsFrom, textFrom } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { t } from '../../texts/translator'

/** A place of the company with desks that people share. */
export interface SpaceEntry {
  id: Id
  name: string
  /** 0 where there is always room. */
  capacity?: number
  /** How many places there are; without it nobody counts them. */
  available_capacity?: number
  actives_count?: number
  /** What the QR code at the space says. */
  check_in_data: string
}

export interface ActiveSpaceCheckin {
  name: string
  /** A time in `check_in_timezone`. */
  check_in: string
  check_in_timezone: string
  space_id: Id
}

/** Where the user is checked in; or where they could. */
export interface SpacesState {
  running?: ActiveSpaceCheckin
  spaces: SpaceEntry[]
}

export async function fetchSpaces(call: Call): Promise<Reply<SpacesState>> {
  const reply = await call(spacesActionExecute, 'get_activeCheckins')
  if (!reply.ok) return reply
  if (!reply.data) return { ok: false, message: t('common.please_retry') }
  const { check_in_status, check_in_list, name, check_in, check_in_timezone, space_id } = Object(reply.data)
  const running = isOn(check_in_status)
    ? { name: textFrom(name), check_in: textFrom(check_in), check_in_timezone: textFrom(check_in_timezone), space_id }
    : undefined
  return { ...reply, data: { running, spaces: recordsFrom<SpaceEntry>(check_in_list, 'name', 'check_in_data') } }
}

const GREEN = '#4caf50'
const AMBER = '#ff9d00'
const RED = '#e53935'

/** How full a space is; nothing where nobody counts. */
export function occupancyOf({ actives_count = 0, available_capacity }: SpaceEntry) {
  const places = Number(available_capacity) || 0
  if (places <= 0) return undefined
  const people = Number(actives_count) || 0
  const isFull = people >= places
  return { label: `${people} of ${places}`, isFull, color: isFull ? RED : people * 2 >= places ? AMBER : GREEN }
}
