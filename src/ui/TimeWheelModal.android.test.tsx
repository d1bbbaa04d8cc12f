import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { render, waitFor } from '@testing-library/react-native'

import { TimeWheelModal } from './TimeWheelModal.android'

jest.mock('@react-native-community/datetimepicker', () => ({
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}))

it('offers a date of birth before 1970', async () => {
  const onChange = jest.fn()
  // The phone's dialog begins in 1970 when it has a maximum alone.
  jest.mocked(DateTimePickerAndroid.open).mockImplementation(({ minimumDate = new Date(0), onValueChange }) => {
    // The later of the two dates wins: without a `minimumDate` that is 1970, with an early enough
    // one 9 May 1938, since months count from 0.
    onValueChange?.(
      { nativeEvent: { timestamp: 0, utcOffset: 0 } },
      new Date(Math.max(+new Date(1938, 4, 9, 12), +minimumDate)),
    )
  })
  render(
    <TimeWheelModal
      visible
      title="Date of birth"
      mode="date"
      max="2024-03-10"
      onChange={onChange}
      onClose={() => {}}
    />,
  )
  // The answer passes through promises, so `onChange` comes after `render` has returned.
  await waitFor(() => expect(onChange).toHaveBeenCalledWith('1938-05-09'))
})
