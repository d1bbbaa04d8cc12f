import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

import { t } from '../texts/translator'
import type { Glyph } from './glyphs'
import { OutlinedValueBox } from './OutlinedTextInput'
import { TimeWheelModal } from './TimeWheelModal'
import { type Bounds, inWords, type WheelMode } from './wheelValue'

export interface DatePickerProps extends Bounds {
  mode?: WheelMode
  /** The label on the top border. */
  header?: string
  placeholder?: string
  /** What the date is, for those who can't see the heading above. */
  label?: string
  /** "2024-03-01", "08:30" or "2024-03-01 08:30", as the bounds and what `onChange` is given. */
  value?: string | null
  onChange: (value: string) => void
  /** How the field writes its value, unless in the words of the application's language. */
  write?: (value: string) => string
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

const icons: Record<WheelMode, Glyph> = { date: 'icon-calendar-event-line', time: 'clock', datetime: 'calendar' }

/** A field that shows a day, a time of day or both, and opens the wheel that chooses it. */
export function OutlinedDatePicker(props: DatePickerProps) {
  const { mode = 'date', placeholder = t('common.select_date'), value, min, max, onChange, write, ...box } = props
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <OutlinedValueBox
        {...box}
        placeholder={placeholder}
        textValue={value ? (write?.(value) ?? inWords(mode, value)) : undefined}
        rightIconName={icons[mode]}
        onPress={() => setIsOpen(true)}
      />
      <TimeWheelModal
        {...{ mode, value, min, max, onChange }}
        title={box.label ?? box.header ?? placeholder}
        visible={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
}
