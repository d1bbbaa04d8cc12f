import { readWifiAddress } from '../../../platform/network'
import { heldPosition, type Position, readPosition } from '../../../platform/position'

/** Where the device is, when somebody clocks in. What could not be read is empty, so that nothing older is taken for it. */
export interface Whereabouts {
  latitude: number | ''
  longitude: number | ''
  /** The device's address in the Wi-Fi; empty off Wi-Fi, missing where the device can't tell. */
  ipAddress?: string
}

const SECOND = 1000
/** Milliseconds: how old a position may be that the device knows already. */
const RECENT = 10 * SECOND
const HELD = 600 * SECOND

/** Milliseconds from the opening of a screen for which its steps may wait for the position. */
export const Patience = {
  /** For whoever is on the way: a phone that is put away at once soon stops whatever waits. */
  short: 10 * SECOND,
  /** Of a screen that is there for a shift: into it, or out of it with overtime. */
  long: 20 * SECOND,
}

async function whereaboutsAt(reading: Promise<Position | null | undefined>): Promise<Whereabouts> {
  const [position, ipAddress] = await Promise.all([
    reading.catch(() => undefined),
    readWifiAddress().catch(() => undefined),
  ])
  const { latitude = '', longitude = '' } = position?.coords ?? {}
  return { latitude, longitude, ipAddress }
}

const findPosition = (maximumAge = RECENT) => readPosition({ highAccuracy: true, timeout: 20 * SECOND, maximumAge })

/** Where the device is now: for a check, or for the record. Always resolves. */
export const readWhereabouts = (maximumAge?: number): Promise<Whereabouts> => whereaboutsAt(findPosition(maximumAge))

/**
 * Begins to look for the device's position when a screen opens, for steps that count wherever the device is. The function
 * that comes back yields the whereabouts for a step, with the last position that the device holds: at once when the
 * position has been found by then, else as soon as it is, or when patience ends. The phone's question whether the
 * application may know the position can stay open for ever.
 */
export function lookForWhereabouts(patience: number): () => Promise<Whereabouts> {
  const finding = findPosition().catch(() => undefined)
  const enough = new Promise<undefined>((resolve) => setTimeout(resolve, patience))
  return () => whereaboutsAt(Promise.race([finding, enough]).then(async (found) => (await heldPosition(HELD)) ?? found))
}
