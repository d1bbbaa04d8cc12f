import { briefly } from '../../../platform/briefly'
import { readWifiAddress } from '../../../platform/network'
import { heldPosition, type Position, readPosition } from '../../../platform/position'

/** Where the device is. What could not be read is empty, so that nothing older is taken for it. */
export interface Place {
  latitude: number | ''
  longitude: number | ''
  /** The device's address in the Wi-Fi; empty off Wi-Fi, missing where the device can't tell. */
  ipAddress?: string
}

/** Milliseconds: how old a position may be that the device knows already. */
export const RECENT = 10 * 1000
const HELD = 10 * 60 * 1000

async function placeAt(reading: Promise<Position | null | undefined>): Promise<Place> {
  const [position, ipAddress] = await Promise.all([
    reading.catch(() => undefined),
    readWifiAddress().catch(() => undefined),
  ])
  const { latitude = '', longitude = '' } = position?.coords ?? {}
  return { latitude, longitude, ipAddress }
}

/** Reads position and Wi-Fi, anew unless an older position will do. Always resolves. */
export const readPlace = (maximumAge?: number): Promise<Place> =>
  placeAt(readPosition({ highAccuracy: true, timeout: 20000, maximumAge }))

/** The same for a step that can do without: the question whether the position may be known can stay open for ever. */
export const recentPlace = (): Promise<Place> =>
  placeAt(briefly(readPosition({ highAccuracy: true, timeout: 5000, maximumAge: RECENT })))

/** The same at once, with the position that the device holds. */
export const heldPlace = (): Promise<Place> => placeAt(heldPosition(HELD))
