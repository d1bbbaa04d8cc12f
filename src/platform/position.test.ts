/*
 * Plays findings of a phone to `readPosition` on a fake clock and checks which accuracy it settles
 * on and after how many seconds. Each case must also stop the watching and never ask for a single
 * position.
 */
import { getCurrentPositionAsync, watchPositionAsync } from 'expo-location'
import { Platform } from 'react-native'

import { readPosition } from './position'

jest.mock('expo-location', () => ({
  Accuracy: {},
  getForegroundPermissionsAsync: async () => ({ status: 'granted' }),
  requestForegroundPermissionsAsync: async () => ({ granted: true }),
  getCurrentPositionAsync: jest.fn(() => new Promise(() => {})),
  watchPositionAsync: jest.fn(),
}))

/** Seconds after the start, and the accuracy in metres of what the phone finds then. */
type Finding = [second: number, accuracy: number]

// Under the roof 40 stays the best, as 60 is worse and neither reaches 25 metres, so it is given
// when patience ends at 4 seconds. The slow phone has nothing by then, so its first finding is
// taken at once.
test.each<[what: string, findings: Finding[], accuracy: number | string, second: number]>([
  ['a precise position at once', [[1, 20]], 20, 1],
  [
    'satellites that come soon',
    [
      [1, 60],
      [3, 8],
    ],
    8,
    3,
  ],
  [
    'the best under a roof, without waiting for satellites',
    [
      [1, 40],
      [2, 60],
    ],
    40,
    4,
  ],
  ['the first of a slow phone', [[9, 80]], 80, 9],
  ['nothing, in time', [], 'Location request timed out', 20],
])('Android finds %s', async (_, findings, expected, second) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  jest.useFakeTimers()
  const remove = jest.fn()
  jest.mocked(watchPositionAsync).mockImplementation(async (_options, tell) => {
    for (const [at, accuracy] of findings)
      setTimeout(() => tell({ coords: { accuracy } } as Parameters<typeof tell>[0]), at * 1000)
    return { remove }
  })
  const began = Date.now()
  // Success and failure both become a pair of outcome and seconds, so one comparison serves all
  // the rows.
  const reading = readPosition({ highAccuracy: true, timeout: 20000 }).then(
    ({ coords }) => [coords.accuracy, (Date.now() - began) / 1000],
    ({ message }) => [message, (Date.now() - began) / 1000],
  )
  await jest.advanceTimersByTimeAsync(20000)
  expect(await reading).toEqual([expected, second])
  expect(remove).toHaveBeenCalled()
  expect(getCurrentPositionAsync).not.toHaveBeenCalled()
})
