import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent } from 'react'

import { useIsOnTop } from '../platform/navigation'
import { notify } from './dialogs'
import type { TimeWheelProps } from './TimeWheelModal'
import { earliest, openingValue, read, refusalOf, write } from './wheelValue'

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
      time = await ask('date', {
        value: time,
        // Without it, a dialog that has a maximum begins in 1970.
        minimumDate: read(mode, earliest(mode, { min })),
        maximumDate: max ? read(mode, max) : undefined,
      })
    }
    if (mode !== 'date' && time) time = await ask('time', { value: time })
    onClose()
    if (!time) return
    const chosen = write(mode, time)
    // The dialog for the time of day knows no bounds.
    const refusal = refusalOf(mode, chosen, { min, max })
    if (refusal) await notify(refusal)
    else onChange(chosen)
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
