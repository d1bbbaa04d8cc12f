/*
 * Taps the first remove button at fixed times, to see which taps take a leg away.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'

import { AppText } from './AppText'
import { RemoveButton } from './RemoveButton'

/**
 * Keyed by place, so that the button of leg 1 stays mounted when the next leg moves up into it.
 */
function Legs() {
  const [legs, setLegs] = useState(['Penang', 'Ipoh', 'Miri'])
  return legs.map((leg, index) => (
    <RemoveButton key={index} name={`leg ${index + 1}`} onRemove={() => setLegs(legs.filter((other) => other !== leg))}>
      <AppText>{leg}</AppText>
    </RemoveButton>
  ))
}

it('takes out one thing for two quick taps, and another for a later one', () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10_000)
  const tap = () => fireEvent.press(screen.getByLabelText('Remove leg 1'))
  render(<Legs />)
  tap()
  tap()
  expect(screen.queryByText('Penang')).toBeNull()
  expect(screen.getByText('Ipoh')).toBeTruthy()
  // One second on, so this tap no longer counts as the second of a quick pair.
  now.mockReturnValue(11_000)
  tap()
  expect(screen.queryByText('Ipoh')).toBeNull()
})
