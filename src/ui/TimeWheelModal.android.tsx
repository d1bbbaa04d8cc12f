import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'

import { useIsOnTop } from '../platform/navigation'
import type { TimeWheelProps } from './TimeWheelModal'
import { keepWithin, openingValue, read, write } from './wheelValue'

/** Without a minimum, a dialog that has a maximum begins in 1970. */
const EARLIEST = '1900-01-01'

interface Question {
  value: Date
  minimumDate?: Date
  maximumDate?: Date
}

/** The system's own dialog; nothing when the user dismisses it. */
const ask = (mode: 'date' | 'time', question: Question) =>
  new Promise<Date | undefined>((answer) =>
    DateTimePickerAndroid.open({
      ...question,
      mode,
      display: 'spinner',
      is24Hour: true,
      onValueChange: (_, time) => answer(time),
      onDismiss: () => answer(undefined),
      onError: () => answer(undefined),
    }),
  )

/** Android has a dialog for the day and one for the time of day, and asks for both one after the other. */
export function TimeWheelModal({ visible, mode, value, min, max, onChange, onClose }: TimeWheelProps) {
  const choose = useEffectEvent(async () => {
    let time: Date | undefined = read(mode, openingValue(mode, value, { min, max }, new Date()))
    if (mode !== 'time') {
      const bounds = { minimumDate: read(mode, min ?? EARLIEST), maximumDate: max ? read(mode, max) : undefined }
      time = await ask('date', { value: time, ...bounds })
    }
    if (mode !== 'date' && time) time = await ask('time', { value: time })
    onClose()
    if (time) onChange(keepWithin(write(mode, time), { min, max }))
  })

  // Another scene may cover the screen meanwhile. The system's dialog would stay above it.
  const isOpen = useIsOnTop() && visible
  useEffect(() => {
    if (!isOpen) return
    void choose()
    return () => {
      void DateTimePickerAndroid.dismiss('date')
      void DateTimePickerAndroid.dismiss('time')
    }
  }, [isOpen])

  return null
}
