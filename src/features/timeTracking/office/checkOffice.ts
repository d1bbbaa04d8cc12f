import { bugsnagNotify } from '../../../platform/crashReports'
import type { TimeTrackingTeam } from '../Timesheet'
import type { Whereabouts } from './readWhereabouts'

/** In kilometres. */
const EARTH_RADIUS = 6371

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** In kilometres, between two points in degrees. */
function distanceBetween(latitude: number, longitude: number, otherLatitude: number, otherLongitude: number): number {
  const a =
    Math.sin(radians(otherLatitude - latitude) / 2) ** 2 +
    Math.sin(radians(otherLongitude - longitude) / 2) ** 2 *
      Math.cos(radians(latitude)) *
      Math.cos(radians(otherLatitude))
  return 2 * EARTH_RADIUS * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))
}

const toTheMetre = (kilometres: number) => Math.round(kilometres * 1000) / 1000

/** Nothing where the team has no position. */
const officeOf = ({ latitude, longitude }: TimeTrackingTeam) =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude }
const hasNetwork = ({ ip }: TimeTrackingTeam) => ip.length > 0

/** Whether one may clock in with the team only at its office. */
export const isBoundToOffice = (team: TimeTrackingTeam): boolean => Boolean(officeOf(team)) || hasNetwork(team)

interface OfficeCheck {
  isAtOffice: boolean
  /** How far from the office the device is, where the team has a position and the device knows its own. */
  kilometres?: number
}

/** Whether the device is where the team may clock in. A team with a position and a network asks for both. */
export function checkOffice(team: TimeTrackingTeam, { latitude, longitude, ipAddress }: Whereabouts): OfficeCheck {
  const office = officeOf(team)
  const kilometres =
    office && latitude !== '' && longitude !== ''
      ? distanceBetween(latitude, longitude, office.latitude, office.longitude)
      : undefined
  const isInRange = !office || toTheMetre(kilometres ?? Infinity) <= (team.distance ?? 0)
  const isInNetwork = !hasNetwork(team) || Boolean(ipAddress && team.ip.includes(ipAddress))
  return { isAtOffice: isInRange && isInNetwork, kilometres }
}

/** The same, with a report that helps to understand why somebody can't clock in. */
export function inspectOffice(team: TimeTrackingTeam, whereabouts: Whereabouts): OfficeCheck {
  const check = checkOffice(team, whereabouts)
  if (!check.isAtOffice) {
    bugsnagNotify({
      adminDistance: team.distance,
      adminLatitude: team.latitude,
      adminLongitude: team.longitude,
      calculateDistance: check.kilometres,
      userLatitude: whereabouts.latitude,
      userLongitude: whereabouts.longitude,
    })
  }
  return check
}
