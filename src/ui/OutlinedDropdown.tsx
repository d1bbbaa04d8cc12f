import { useState } from 'react'

import { type Option, OptionSheet } from './OptionSheet'
import { OutlinedValueBox } from './OutlinedTextInput'

interface Props<Value> {
  header?: string
  placeholder: string
  /** The text shown as chosen. */
  value?: string
  /** Above the list, where it says more than the placeholder. */
  sheetTitle?: string
  /** Nothing while they are being read. */
  options?: Option<Value>[]
  onSelect: (value: Value) => void
}

/** A field whose value comes from a list, in a box like the outlined text field. */
export function OutlinedDropdown<Value>({ header, placeholder, value, sheetTitle, options, onSelect }: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <OutlinedValueBox
        header={header}
        placeholder={placeholder}
        textValue={value}
        rightIconName="arrow-right"
        onPress={() => setIsOpen(true)}
      />
      <OptionSheet
        visible={isOpen}
        title={sheetTitle ?? placeholder}
        options={options}
        selected={options?.find(({ label }) => label === value)?.value}
        onChoose={onSelect}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  )
}
