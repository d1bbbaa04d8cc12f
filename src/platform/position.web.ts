import type { Position } from './position'
import { PositionError } from './PositionError'

/** The browser asks by itself as soon as the position is read. */
export async function mayReadPosition(): Promise<boolean> {
  return (await navigator.permissions.query({ name: 'geolocation' })).state !== 'denied'
}

/** Takes a fresh reading. Raises a `PositionError` when the user has refused or when it takes too long. */
export function readPosition(longestWait: number): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords, timestamp }) => resolve({ coords: coords.toJSON(), timestamp }),
      ({ code, message }) => reject(new PositionError(code, message)),
      { timeout: longestWait },
    )
  })
}
