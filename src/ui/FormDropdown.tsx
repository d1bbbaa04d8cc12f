import { useState } from 'react'

import { t } from '../texts/translator'
import { FormValueBox } from './FormTextInput'
import { type Option, OptionSheet } from './OptionSheet'

interface Props<Value> {
  heading: string
  /** The text shown as chosen. */
  value?: string | null
  placeholder?: string
  options: Option<Value>[]
  onSelect: (value: Value) => void
  disabled?: boolean
  testID?: string
}

/** A field whose value comes from a list. */
export function FormDropdown<Value>({ heading, value, options, onSelect, disabled, ...box }: Props<Value>) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <FormValueBox
        placeholder={t('common.please_select')}
        {...box}
        heading={heading}
        textValue={value ?? undefined}
        disabled={disabled || options.length === 0}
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
