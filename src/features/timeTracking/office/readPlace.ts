import { readWifiAddress } from '../../../platform/network'
import { heldPosition, type Position, readPosition } from '../../../platform/position'

/** Where the device is. What could not be read is empty, so that nothing older is taken for it. */
export interface Place {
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

async function placeAt(reading: Promise<Position | null | undefined>): Promise<Place> {
  const [position, ipAddress] = await Promise.all([
    reading.catch(() => undefined),
    readWifiAddress().catch(() => undefined),
  ])
  const { latitude = '', longitude = '' } = position?.coords ?? {}
  return { latitude, longitude, ipAddress }
}

const findPosition = (maximumAge = RECENT) => readPosition({ highAccuracy: true, timeout: 20 * SECOND, maximumAge })

/** Where the device is now, for a place that has to be right. Always resolves. */
export const readPlace = (maximumAge?: number): Promise<Place> => placeAt(findPosition(maximumAge))

/**
 * For steps that count wherever the device is: begins to look for its position when their screen opens. The function that
 * comes back yields the place for a step, with the last position that the device holds: at once when it has been found by
 * then, else as soon as it is, or when patience ends. The question whether it may be known can stay open for ever.
 */
export function lookForPlace(patience: number): () => Promise<Place> {
  const finding = findPosition().catch(() => undefined)
  const enough = new Promise<undefined>((resolve) => setTimeout(resolve, patience))
  return () => placeAt(Promise.race([finding, enough]).then(async (found) => (await heldPosition(HELD)) ?? found))
}
