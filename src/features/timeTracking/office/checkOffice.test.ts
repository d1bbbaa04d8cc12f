/*
 * Runs `checkOffice` over a table of teams and whereabouts, and compares both the verdict and the
 * distance in metres.
 */
import { timeTrackingTeam } from '../Timesheet'
import { checkOffice } from './checkOffice'

const anywhere = { latitude: null, longitude: '', ip: null }
/**
 * With a distance of 1 km, the limit is tested after rounding to the metre: 1.0004 km becomes
 * 1.000 and passes, 1.0006 km becomes 1.001 and fails.
 */
const office = { latitude: '3', longitude: '101', distance: '1' }
const network = { ip: ['10.0.0.7', '10.0.0.8'] }
const both = { ...office, ip: ['10.0.0.7'] }

/**
 * `as const` keeps the type at '' where it would widen to string, which `Whereabouts` doesn't
 * accept.
 */
const unknown = { latitude: '', longitude: '' } as const
/** So many kilometres north of the office. */
const north = (kilometres: number) => ({ latitude: 3 + (kilometres / 6371) * (180 / Math.PI), longitude: 101 })

test.each<[string, object, Parameters<typeof checkOffice>[1], boolean, metres: number | undefined]>([
  ['nobody knows where', anywhere, unknown, true, undefined],
  ['1.0004 km away', office, north(1.0004), true, 1000],
  ['1.0006 km away', office, north(1.0006), false, 1001],
  ['nobody knows how far away', office, unknown, false, undefined],
  ['in the network', network, { ...unknown, ipAddress: '10.0.0.8' }, true, undefined],
  ['off Wi-Fi', network, { ...unknown, ipAddress: '' }, false, undefined],
  ['near, but off Wi-Fi', both, { ...north(0.2), ipAddress: '' }, false, 200],
  ['far, but in the network', both, { ...north(2), ipAddress: '10.0.0.7' }, false, 2000],
  ['near and in the network', both, { ...north(0.2), ipAddress: '10.0.0.7' }, true, 200],
])('%s', (_, team, place, isAtOffice, metres) => {
  const check = checkOffice(timeTrackingTeam(team), place)
  expect(check.isAtOffice).toBe(isAtOffice)
  // `&&` lets a missing distance through as undefined; the rounding would make it NaN.
  expect(check.kilometres && Math.round(check.kilometres * 1000)).toBe(metres)
})
