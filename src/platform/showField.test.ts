/*
 * Emits the keyboard's event with a made-up field in focus and checks how far its form is
 * scrolled.
 */
import { DeviceEventEmitter, TextInput } from 'react-native'

import './showField'

type Field = ReturnType<typeof TextInput.State.currentlyFocusedInput>

test.each([
  ['below the end of its form', 500, [{ y: 152 }]],
  ['in sight', 300, []],
])('as the keyboard comes up, a field %s moves only as far as it must', (_, bottom, scrolled) => {
  jest.useFakeTimers()
  const scrollTo = jest.fn()
  // The form ends at 400, so a field ending at 500 lacks 500 + 12 - 400 = 112, which added to 40
  // makes 152.
  const form = { scrollTo, scrollTop: 40, getBoundingClientRect: () => ({ bottom: 400 }) }
  const field = { getBoundingClientRect: () => ({ bottom }), parentElement: { parentElement: form } }
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as unknown as Field)
  DeviceEventEmitter.emit('keyboardDidShow')
  jest.runAllTimers()
  expect(scrollTo.mock.calls.flat()).toEqual(scrolled)
})
