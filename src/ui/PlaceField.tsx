import { useState } from 'react'

import type { Place } from '../platform/places'
import { AddressAutocompleteModal } from './AddressAutocompleteModal'
import { OutlinedValueBox } from './OutlinedTextInput'

interface Props {
  /** The label on the top border. */
  header?: string
  placeholder: string
  value: string
  /** `findCoordinates` belongs to a place that was found. One that was only typed has none. */
  onChange: (place: string, findCoordinates?: Place['findCoordinates']) => void
  disabled?: boolean
}

/** A field that shows a place, and opens the search that finds one or takes it as typed. */
export function PlaceField({ header, placeholder, value, onChange, disabled }: Props) {
  const [isSearching, setIsSearching] = useState(false)

  function choose(description: string, findCoordinates?: Place['findCoordinates']) {
    setIsSearching(false)
    // Whoever only looks leaves the place as it was, with its position.
    if (findCoordinates || description !== value) onChange(description.trim(), findCoordinates)
  }

  return (
    <>
      <OutlinedValueBox
        header={header}
        placeholder={placeholder}
        textValue={value}
        rightIconName="icon-destination"
        disabled={disabled}
        onPress={() => setIsSearching(true)}
      />
      <AddressAutocompleteModal
        visible={isSearching}
        title={header ?? placeholder}
        address={value}
        onSelectAddress={choose}
      />
    </>
  )
}
