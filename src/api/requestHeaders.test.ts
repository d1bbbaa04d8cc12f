/**
 * Loads the header builder under a faked clock and a device whose ID arrives on demand. Both are
 * read while the module loads, so clock and mock must be in place before `requireActual`.
 */
let mockIdentify: (id: string) => void

jest.mock('../platform/device', () => ({
  device: { platform: 'ios', osVersion: '18.1', readableVersion: '3.1.0', bundleId: '', timeZone: 'Asia/Tokyo' },
  readUniqueId: () => new Promise<string>((resolve) => (mockIdentify = resolve)),
}))

test('every call says who sends it, and when the application started', async () => {
  // 23:30:15 UTC on 1 March plus eight hours gives 07:30:15 on 2 March, the expected `Timestamp`.
  jest.useFakeTimers({ now: Date.UTC(2023, 2, 1, 23, 30, 15) })
  const { requestHeaders } = jest.requireActual<typeof import('./requestHeaders')>('./requestHeaders')
  // Moves the clock on after loading; the header must not follow.
  jest.setSystemTime(Date.UTC(2023, 2, 2, 5))

  const headers = {
    'Content-Type': 'application/json',
    Source: 'VELMORA_MOBILE_EMPLOYEE_APP',
    Accept: 'application/json',
    Language: 'en',
    dataType: 'json',
    'User-Agent': 'ios/18.1',
    'Accept-Language': 'en',
    'App-Version': 'ios-3.1.0-231116',
    'X-Header-DeviceID': '',
    Timezone: 'Asia/Tokyo',
    Timestamp: '2023-03-02T07:30:15',
  }
  expect(requestHeaders()).toEqual(headers)
  expect(requestHeaders('')).toEqual(headers)

  mockIdentify('A1B2')
  // Lets the handler that stores the ID run first.
  await Promise.resolve()
  const identified = { ...headers, 'X-Header-DeviceID': 'A1B2' }
  expect(requestHeaders('t')).toEqual({ ...identified, Authorization: 'Bearer t' })
  expect(requestHeaders('t', { Authorization: 'own', Language: 'ms' })).toEqual({
    ...identified,
    Authorization: 'own',
    Language: 'ms',
  })
})
