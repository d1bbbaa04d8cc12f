import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
  watchPositionAsync,
} from 'expo-location'
import { Platform } from 'react-native'

import { t } from '../texts/translator'
import { showAlert } from './alert'
import { PositionError } from './PositionError'

/** Where the device is, in the form in which web pages know it too. */
export type Position = Pick<LocationObject, 'coords' | 'timestamp'>

/** Times are in milliseconds. */
export interface PositionOptions {
  highAccuracy: boolean
  timeout: number
  /** A position that the device took no longer ago than this will do. */
  maximumAge?: number
}

/** In metres. A position that the device has by chance may have come from the nearest mast. */
const ACCURATE = 100
/** In metres: it hardly gets better within a building. */
const PRECISE = 25
/** Milliseconds after which the best that has been found will do. */
const PATIENCE = 4000

/** Android wants an application to explain itself before it asks somebody again who has refused. */
async function explain(): Promise<boolean> {
  const { status, canAskAgain } = await getForegroundPermissionsAsync()
  if (Platform.OS !== 'android' || status !== 'denied' || !canAskAgain) return true
  const why = t('alert.timetracking.android_location_access')
  return (await showAlert('', why, t('common.cancel'), t('common.ok'))) === t('common.ok')
}

async function isRefused(needsPrecision: boolean): Promise<boolean> {
  if (!(await explain())) return true
  const { granted, android } = await requestForegroundPermissionsAsync()
  return !granted || (needsPrecision && android?.accuracy === 'coarse')
}

/**
 * Asks the user, where that is still open, whether the application may know where the device is. True when refused;
 * when it can't be asked, reading the position tells why.
 */
export const getLocationPermission = (needsPrecision = true): Promise<boolean> =>
  isRefused(needsPrecision).catch(() => false)

/** Where the device has been last, if it knows that without looking, and without asking the user. */
export const heldPosition = (maxAge: number): Promise<Position | null> =>
  getLastKnownPositionAsync({ maxAge }).catch(() => null)

const accuracyOf = ({ coords }: Position) => coords.accuracy ?? Infinity

/**
 * The best position that Android finds while a better one is worth waiting for, else the first that comes. Asked for a
 * single accurate one, it may look for satellites until the time is up, and there are none under a roof.
 */
async function search(timeout: number): Promise<Position> {
  let best: Position | undefined
  let isPatient = true
  let settle: (position: Position) => void = () => {}
  const found = new Promise<Position>((resolve) => (settle = resolve))

  const often = { accuracy: Accuracy.High, timeInterval: 1000, distanceInterval: 0 }
  const watching = await watchPositionAsync(often, (position) => {
    if (!best || accuracyOf(position) <= accuracyOf(best)) best = position
    if (!isPatient || accuracyOf(best) <= PRECISE) settle(best)
  })
  setTimeout(() => {
    isPatient = false
    if (best) settle(best)
  }, PATIENCE)
  setTimeout(watching.remove, timeout)
  void found.then(watching.remove)
  return found
}

async function locate({ highAccuracy, timeout, maximumAge }: PositionOptions): Promise<Position> {
  const requiredAccuracy = highAccuracy ? ACCURATE : Number.MAX_VALUE
  const known = maximumAge ? await getLastKnownPositionAsync({ maxAge: maximumAge, requiredAccuracy }) : null
  if (known) return known
  if (highAccuracy && Platform.OS === 'android') return search(timeout)
  // An iPhone gives the best that it finds within some ten seconds.
  return getCurrentPositionAsync({ accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced })
}

/** Raises a `PositionError` when the user has refused or when it takes too long. */
export async function readPosition(options: PositionOptions): Promise<Position> {
  if (await getLocationPermission(options.highAccuracy))
    throw new PositionError(PositionError.REFUSED, 'Location permission was refused')
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new PositionError(PositionError.TOO_LATE, 'Location request timed out')), options.timeout)
  })
  return Promise.race([locate(options), tooLate])
}
