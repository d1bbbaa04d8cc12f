import { Alert, Platform } from 'react-native'

import { showAlert } from './alert'

const long = 'Reason,Category,Name of the Supplier,Purchase Order Number is required'

const alert = jest.spyOn(Alert, 'alert')
const soon = () => new Promise((resolve) => setTimeout(resolve))
const tap = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.()

test.each([
  ['android', 'Reason is required', '', ['Reason is required', '']],
  ['android', long, '', ['', long]],
  ['android', long, 'Please try again.', ['', `${long}\n\nPlease try again.`]],
  ['ios', long, '', [long, '']],
] as const)('on %s all of "%s" and "%s" can be read', async (system, title, message, shown) => {
  jest.replaceProperty(Platform, 'OS', system)
  alert.mockImplementation(() => tap(0))
  await showAlert(title, message, 'OK')
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(shown)
})

test('an alert comes only when the one before it is answered', async () => {
  alert.mockImplementation()
  const saved = showAlert('Saved', '', 'OK')
  const leaving = showAlert('Leave?', '', 'No', 'Yes')
  await soon()
  tap(0)
  expect(await saved).toBe('OK')
  await soon()
  tap(1)
  expect(await leaving).toBe('Yes')
})
