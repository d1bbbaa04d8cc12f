import { Alert, Platform } from 'react-native'

import { showAlert } from './alert'

const long = 'Reason,Category,Name of the Supplier,Purchase Order Number is required'

test.each([
  ['android', 'Reason is required', '', ['Reason is required', '']],
  ['android', long, '', ['', long]],
  ['android', long, 'Please try again.', ['', `${long}\n\nPlease try again.`]],
  ['ios', long, '', [long, '']],
] as const)('on %s all of "%s" and "%s" can be read', (system, title, message, shown) => {
  jest.replaceProperty(Platform, 'OS', system)
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  void showAlert(title, message, 'OK')
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(shown)
})

test('what waits for an alert goes on when Android shows another one in its place', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation()
  const answer = showAlert('Saved', '', 'OK')
  alert.mock.lastCall?.[3]?.onDismiss?.()
  expect(await answer).toBe('')
})
