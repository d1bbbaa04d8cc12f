/*
 * Plays the user against a spied Alert.alert: the tests call a button's onPress and move fake
 * timers on. The module keeps one queue for the whole file, so a case has to answer its alert and
 * let SECOND_TAP pass before the next one can show.
 */
import { Alert, Platform } from 'react-native'

import { showAlert } from './alert'
import { SECOND_TAP } from './taps'

const long = 'Reason,Category,Name of the Supplier,Purchase Order Number is required'

jest.useFakeTimers()
const alert = jest.spyOn(Alert, 'alert')
const tap = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.()

test.each([
  ['android', 'Reason is required', '', ['Reason is required', '']],
  ['android', long, '', ['', long]],
  ['android', long, 'Please try again.', ['', `${long}\n\nPlease try again.`]],
  ['ios', long, '', [long, '']],
] as const)('on %s all of "%s" and "%s" can be read', async (system, title, message, shown) => {
  jest.replaceProperty(Platform, 'OS', system)
  // Answers from within the call; an alert left open would hold back the following case.
  alert.mockImplementation(() => tap(0))
  void showAlert(title, message, 'OK')
  await jest.advanceTimersByTimeAsync(SECOND_TAP)
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(shown)
})

test('an alert comes only when the one before it is answered, and not under the second of two quick taps', async () => {
  alert.mockReset().mockImplementation()
  const saved = showAlert('Saved', '', 'OK')
  const leaving = showAlert('Leave?', '', 'No', 'Yes')
  await jest.advanceTimersByTimeAsync(1000)
  tap(0)
  expect(await saved).toBe('OK')
  // One millisecond short of SECOND_TAP after the answer, only "Saved" has been shown.
  await jest.advanceTimersByTimeAsync(SECOND_TAP - 1)
  expect(alert).toHaveBeenCalledTimes(1)
  await jest.advanceTimersByTimeAsync(1)
  tap(1)
  expect(await leaving).toBe('Yes')
})
