/*
 * Opens the dropdown by its placeholder, presses an entry of the sheet and checks which value
 * comes back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { OutlinedDropdown } from './OutlinedDropdown'
import { TestScreen } from './TestScreen'

it('takes a choice at once, before a quick user sends the form', () => {
  const onSelect = jest.fn()
  const options = [{ label: 'Sabah and Sarawak', value: 2 }]
  render(
    <TestScreen>
      <OutlinedDropdown placeholder="Region" options={options} onSelect={onSelect} />
    </TestScreen>,
  )
  fireEvent.press(screen.getByText('Region'))
  fireEvent.press(screen.getByText('Sabah and Sarawak'))
  // Checked straight after the press, with no wait for the sheet to close.
  expect(onSelect).toHaveBeenCalledWith(2)
})
