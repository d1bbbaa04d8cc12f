import DateTimePicker from '@react-native-community/datetimepicker'
import { useState } from 'react'

import { type Bounds, read, type WheelMode, write } from './wheelValue'

interface Props extends Bounds {
  mode: WheelMode
  value: string
  onTurn: (value: string) => void
}

/** The phone's own wheel of days, months and years, or of hours and minutes. */
export function DateWheel({ mode, value, min, max, onTurn }: Props) {
  // Set anew while another column still turns, the wheel would stop it.
  const [start] = useState(() => read(mode, value))
  return (
    <DateTimePicker
      display="spinner"
      themeVariant="light"
      locale="en_GB"
      mode={mode}
      value={start}
      minimumDate={min ? read(mode, min) : undefined}
      maximumDate={max ? read(mode, max) : undefined}
      onValueChange={(_, time) => onTurn(write(mode, time))}
    />
  )
}
