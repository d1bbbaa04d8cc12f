import { fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { AddressAutocompleteModal } from './AddressAutocompleteModal'

let mockIsOnTop = true
jest.mock('../platform/navigation', () => ({
  ...jest.requireActual('../platform/navigation'),
  useIsOnTop: () => mockIsOnTop,
}))
jest.mock('../platform/places', () => ({ suggestPlaces: async () => [] }))

const screenSize = {
  frame: { x: 0, y: 0, width: 360, height: 640 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

it('still holds what was typed after a message had covered it', () => {
  const onSelect = jest.fn()
  const search = () => (
    <SafeAreaProvider initialMetrics={screenSize}>
      <AddressAutocompleteModal visible address="Ipoh" onSelectAddress={onSelect} />
    </SafeAreaProvider>
  )
  const { rerender } = render(search())
  fireEvent.changeText(screen.getByDisplayValue('Ipoh'), 'Our plant in Miri')
  for (const isOnTop of [false, true]) {
    mockIsOnTop = isOnTop
    rerender(search())
    expect(screen.queryByDisplayValue('Our plant in Miri') !== null).toBe(isOnTop)
  }
  fireEvent.press(screen.getByText('Done'))
  expect(onSelect).toHaveBeenCalledWith('Our plant in Miri')
})
