/*
 * Checks on fake time where the shield lies after a tap, and for how long. `touch` notes a place,
 * and a catch, made directly or by the remove button, lets the shield take up that tap; so the
 * touch has to come first. `wait` then runs the shield's timer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Alert, type GestureResponderEvent, StyleSheet } from 'react-native'

import { catchSecondTap, isTappingOn, noteTap } from '../platform/taps'
import { AppText } from './AppText'
import { notify } from './dialogs'
import { RemoveButton } from './RemoveButton'
import { SecondTapShield } from './SecondTapShield'
import { TouchShield } from './TouchShield'

const find = () => screen.UNSAFE_queryByType(TouchShield)
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const touch = (pageX: number, pageY: number) => noteTap({ nativeEvent: { pageX, pageY } } as GestureResponderEvent)

beforeEach(() => {
  jest.useFakeTimers()
  render(
    <>
      <RemoveButton name="leg 1" onRemove={() => {}}>
        <AppText>Penang</AppText>
      </RemoveButton>
      <SecondTapShield />
    </>,
  )
})

it('lies where something was removed for a moment, however often the user goes on tapping there', () => {
  expect(find()).toBeNull()
  touch(100, 200)
  fireEvent.press(screen.getByText('Penang'))
  // The tap at 100, 200 less a reach of 40 each way.
  expect(find()?.props.style).toMatchObject({ left: 60, top: 160 })
  wait(300)
  // Noting a tap doesn't renew the shield, only a catch does: it is gone 400 ms after the removal.
  touch(110, 200)
  expect(find()).not.toBeNull()
  wait(100)
  expect(find()).toBeNull()
})

it('lies there for the next tap, too, which comes just as the time of the last one ends', () => {
  touch(100, 200)
  act(catchSecondTap)
  wait(390)
  // All in one step, so the first tap's timer runs out at 400 ms before the second tap is drawn.
  // It must not clear the newer one.
  act(() => {
    touch(100, 200)
    catchSecondTap()
    jest.advanceTimersByTime(10)
  })
  expect(find()).not.toBeNull()
})

it('tells two taps from one that a dialog and the scene around it both hear of', () => {
  wait(1000)
  const event = { nativeEvent: { pageX: 100, pageY: 200 } } as GestureResponderEvent
  noteTap(event)
  // The same event object again is still one tap; a new event at the same place is a second.
  noteTap(event)
  expect(isTappingOn()).toBe(false)
  touch(100, 200)
  expect(isTappingOn()).toBe(true)
})

it('covers everything after an alert of the phone, which may have been tapped anywhere', async () => {
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.())
  await act(() => notify('Saved'))
  // An alert leaves no place to go by, so the shield gets no style that would confine it.
  expect(StyleSheet.flatten(find()?.props.style)).toBeUndefined()
  expect(find()).not.toBeNull()
  wait(400)
  expect(find()).toBeNull()
})
