import { heldPosition, readPosition } from '../../../platform/position'
import { lookForWhereabouts, Patience } from './readWhereabouts'

jest.mock('../../../platform/network', () => ({ readWifiAddress: async () => '10.0.0.7' }))
jest.mock('../../../platform/position', () => ({ heldPosition: jest.fn(), readPosition: jest.fn() }))

const at = (latitude: number) => ({ coords: { latitude, longitude: 101.64 } }) as never

const { short, long } = Patience
const never = Infinity

/** Seconds are counted from the opening of the screen. The device holds a position for ten minutes; an older one is 1. */
test.each<[what: string, patience: number, found: number, taken: number, latitude: number, sent: number]>([
  ['that is known by then goes out with it, at once', short, 3, 30, 2, 30],
  ['of a user on the way waits for one that comes soon', short, 8, 1, 2, 8],
  ['of a user on the way waits no longer than a moment', short, 12, 1, 1, 10],
  ['of a user on the way knows one that came late', short, 12, 13, 2, 13],
  ['of a long session keeps what was found', short, 3, 900, 2, 900],
  ['of a shift waits for a slow phone', long, 18, 1, 2, 18],
  ['goes out with what the device holds, where nothing is found', long, never, 1, 1, 20],
  ['never waits twice', long, never, 25, 1, 25],
])('a step %s', async (_, patience, found, taken, latitude, sent) => {
  jest.useFakeTimers({ now: 0 })
  jest.mocked(heldPosition).mockImplementation(async () => {
    const age = Date.now() / 1000 - found
    return age > 600 ? null : at(age < 0 ? 1 : 2)
  })
  jest.mocked(readPosition).mockReturnValue(
    new Promise((tell) => {
      if (found < never) setTimeout(() => tell(at(2)), found * 1000)
    }),
  )
  const findWhereabouts = lookForWhereabouts(patience)
  await jest.advanceTimersByTimeAsync(taken * 1000)
  const step = findWhereabouts().then((found) => ({ ...found, second: Date.now() / 1000 }))
  await jest.advanceTimersByTimeAsync(20_000)
  expect(await step).toEqual({ latitude, longitude: 101.64, ipAddress: '10.0.0.7', second: sent })
})
