import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { DialogHost } from './DialogHost'
import { CLOSING_TIME, confirm } from './dialogs'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['Cancel', 'can be asked again', 1],
  ['Yes', 'is not asked once more, or it would be sent twice', 0],
])('a question that fades after "%s" %s', async (answer, _, shown) => {
  render(<DialogHost />)
  await act(async () => void confirm('Send it?'))
  fireEvent.press(screen.getByText(answer))
  await act(async () => void confirm('Send it?'))
  await act(() => jest.advanceTimersByTimeAsync(CLOSING_TIME))
  expect(screen.queryAllByText('Send it?').length).toBe(shown)
})
