import type { Position, PositionOptions } from './position'
import { PositionError } from './PositionError'
import { typedWhereabouts } from './typedWhereabouts'

/** The browser asks by itself as soon as the position is read. True when refused. */
export async function getLocationPermission(): Promise<boolean> {
  return !typedPosition() && (await navigator.permissions.query({ name: 'geolocation' })).state === 'denied'
}

function typedPosition(): Position | undefined {
  const [latitude, longitude] = typedWhereabouts().get('position')?.split(',').map(Number) ?? []
  if (!latitude || !longitude) return
  const unknown = { altitude: null, altitudeAccuracy: null, heading: null, speed: null }
  return { coords: { latitude, longitude, accuracy: 0, ...unknown }, timestamp: Date.now() }
}

let last: Position | undefined

/** The position that was read last, unless it is older. */
export async function heldPosition(maxAge: number): Promise<Position | undefined> {
  return typedPosition() ?? (last && Date.now() - last.timestamp <= maxAge ? last : undefined)
}

/** Raises a `PositionError` when the user has refused or when it takes too long. */
export async function readPosition({ highAccuracy, timeout, maximumAge }: PositionOptions): Promise<Position> {
  const typed = typedPosition()
  if (typed) return typed
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords, timestamp }) => {
        last = { coords: coords.toJSON(), timestamp }
        resolve(last)
      },
      ({ code, message }) => reject(new PositionError(code, message)),
      { enableHighAccuracy: highAccuracy, timeout, maximumAge },
    )
  })
}
