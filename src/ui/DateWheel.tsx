import DateTimePicker from '@react-native-community/datetimepicker'

import { type Bounds, read, type WheelMode, write } from './wheelValue'

interface Props extends Bounds {
  mode: WheelMode
  value: string
  onTurn: (value: string) => void
}

/** The phone's own wheel of days, months and years, or of hours and minutes. */
export function DateWheel({ mode, value, min, max, onTurn }: Props) {
  return (
    <DateTimePicker
      display="spinner"
      themeVariant="light"
      locale="en_GB"
      mode={mode}
      value={read(mode, value)}
      minimumDate={min ? read(mode, min) : undefined}
      maximumDate={max ? read(mode, max) : undefined}
      onValueChange={(_, time) => onTurn(write(mode, time))}
    />
  )
}
