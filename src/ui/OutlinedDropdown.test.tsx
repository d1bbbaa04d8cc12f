import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { OutlinedDropdown } from './OutlinedDropdown'

const screenSize = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

it('takes a choice at once, before a quick user sends the form', () => {
  const onSelect = jest.fn()
  const options = [{ label: 'Sabah and Sarawak', value: 2 }]
  render(
    <SafeAreaProvider initialMetrics={screenSize}>
      <OutlinedDropdown placeholder="Region" options={options} onSelect={onSelect} />
    </SafeAreaProvider>,
  )
  fireEvent.press(screen.getByText('Region'))
  fireEvent.press(screen.getByText('Sabah and Sarawak'))
  expect(onSelect).toHaveBeenCalledWith(2)
})
