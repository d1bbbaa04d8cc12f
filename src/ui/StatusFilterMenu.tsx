import { t } from '../texts/translator'
import { colors } from './colors'
import type { Option } from './OptionSheet'
import { PopupMenu } from './PopupMenu'

interface Props<Value> {
  /** The first of them shows everything. */
  filters: Option<Value>[]
  selected: Value
  onSelect: (value: Value) => void
}

/** A small menu in a header that narrows a list to one status. */
export function StatusFilterMenu<Value>({ filters, selected, onSelect }: Props<Value>) {
  const chosen = filters.findIndex(({ value }) => value === selected)
  return (
    <PopupMenu
      iconName="filter"
      label={[t('accessibility.filter'), filters[chosen]?.label].filter(Boolean).join(', ')}
      color={chosen > 0 ? colors.velmoraFontBlue : undefined}
      options={filters.map(({ label, value }) => ({
        label,
        isChosen: value === selected,
        onPress: () => onSelect(value),
      }))}
    />
  )
}
