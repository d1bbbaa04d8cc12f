/*
 * Checks that a typed address survives while a message covers the search. The search is rendered,
 * typed into, covered and uncovered, and "Done" must then hand over the typed text instead of the
 * address it opened with.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'

import { AddressAutocompleteModal } from './AddressAutocompleteModal'
import { TestScreen } from './TestScreen'

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockIsOnTop = true
jest.mock('../platform/navigation', () => ({
  ...jest.requireActual('../platform/navigation'),
  // Reads the variable at each render, so the test can change it between two renders.
  useIsOnTop: () => mockIsOnTop,
}))
// Finds no places, so the test needs no real search.
jest.mock('../platform/places', () => ({ suggestPlaces: async () => [] }))

it('still holds what was typed after a message had covered it', () => {
  const onSelect = jest.fn()
  const search = () => (
    <TestScreen>
      <AddressAutocompleteModal visible title="Travel To" address="Ipoh" onSelectAddress={onSelect} />
    </TestScreen>
  )
  const { rerender } = render(search())
  fireEvent.changeText(screen.getByDisplayValue('Ipoh'), 'Our plant in Miri')
  // First covered, when the field must be gone, then on top again, when it must be back with its
  // text.
  for (const isOnTop of [false, true]) {
    mockIsOnTop = isOnTop
    rerender(search())
    expect(screen.queryByDisplayValue('Our plant in Miri') !== null).toBe(isOnTop)
  }
  fireEvent.press(screen.getByText('Done'))
  expect(onSelect).toHaveBeenCalledWith('Our plant in Miri')
})
