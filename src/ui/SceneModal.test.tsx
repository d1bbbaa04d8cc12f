/*
 * Shows a modal of each kind and compares what is announced with the list in its row, which is
 * empty where the modal's own text is enough.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, Modal } from 'react-native'

import { ConfirmModal } from './ConfirmModal'
import { TestScreen } from './TestScreen'
import { TimeWheelModal } from './TimeWheelModal'

// A phone begins to read at the first text of what opens.
it.each([
  [
    'a question, whose text is read first',
    [],
    <ConfirmModal key="" visible description="Log out?" cancelText="No" confirmText="Yes" onAnswer={() => {}} />,
  ],
  [
    'a wheel, which shows no title',
    ['Receipt Date'],
    <TimeWheelModal key="" visible title="Receipt Date" mode="date" onChange={() => {}} onClose={() => {}} />,
  ],
])('is named aloud where nothing in it says what it is: %s', (_, said, modal) => {
  // Cleared, since the spy may still hold the calls of the row before.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  render(<TestScreen>{modal}</TestScreen>)
  // No real window opens in a test, so the event that sets off the announcement is sent by hand.
  fireEvent(screen.UNSAFE_getByType(Modal), 'show')
  expect(announce.mock.calls.map(([text]) => text)).toEqual(said)
})
