import {
  Accuracy,
  getCurrentPositionAsync,
  type LocationObject,
  requestForegroundPermissionsAsync,
} from 'expo-location'

import { PositionError } from './PositionError'

/** Where the device is, in the form in which web pages know it too. */
export type Position = Pick<LocationObject, 'coords' | 'timestamp'>

/** Asks the user once whether the application may know where the device is. */
export async function mayReadPosition(): Promise<boolean> {
  return (await requestForegroundPermissionsAsync()).granted
}

/** Takes a fresh reading. Raises a `PositionError` when the user has refused or when it takes too long. */
export async function readPosition(longestWait: number): Promise<Position> {
  if (!(await mayReadPosition())) throw new PositionError(PositionError.REFUSED, 'Location permission was refused')
  const tooLate = new Promise<never>((_, reject) => {
    setTimeout(() => reject(new PositionError(PositionError.TOO_LATE, 'Location request timed out')), longestWait)
  })
  return Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), tooLate])
}
