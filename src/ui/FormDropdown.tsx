/*
 * Joins a FormValueBox to an OptionSheet: a press on the box opens the sheet, and the sheet's
 * choice goes straight to the caller's onSelect. The only state is whether the sheet is open, and
 * only onDismiss clears it here.
 */
import { useState } from 'react'

import { FormValueBox } from './FormTextInput'
import { type Option, OptionSheet } from './OptionSheet'

interface Props<Value> {
  heading: string
  /** The text shown as chosen. */
  value?: string
  placeholder: string
  /**
   * The selected option is found by its label, so of two with the same label the first is marked.
   * An empty list disables the field.
   */
  options: Option<Value>[]
  onSelect: (value: Value) => void
}

/** A field whose value comes from a list. */
export function FormDropdown<Value>({ heading, placeholder, value, options, onSelect }: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <FormValueBox
        heading={heading}
        placeholder={placeholder}
        textValue={value}
        disabled={options.length === 0}
        onPress={() => setIsOpen(true)}
      />
      <OptionSheet
        visible={isOpen}
        title={heading}
        options={options}
        selected={options.find(({ label }) => label === value)?.value}
        onChoose={onSelect}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  )
}
