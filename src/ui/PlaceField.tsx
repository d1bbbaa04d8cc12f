import { useState } from 'react'

import { AddressAutocompleteModal } from './AddressAutocompleteModal'
import { OutlinedValueBox } from './OutlinedTextInput'

interface Props {
  placeholder: string
  value: string
  onChange: (place: string) => void
  disabled?: boolean
}

/** A field that shows a place, and opens the search that finds one or takes it as typed. */
export function PlaceField({ placeholder, value, onChange, disabled }: Props) {
  const [isSearching, setIsSearching] = useState(false)

  function choose(place: string) {
    setIsSearching(false)
    onChange(place.trim())
  }

  return (
    <>
      <OutlinedValueBox
        placeholder={placeholder}
        textValue={value}
        rightIconName="icon-destination"
        disabled={disabled}
        onPress={() => setIsSearching(true)}
      />
      <AddressAutocompleteModal visible={isSearching} address={value} onSelectAddress={choose} />
    </>
  )
}
