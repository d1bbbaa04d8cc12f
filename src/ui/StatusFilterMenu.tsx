import { t } from '../texts/translator'
import type { Option } from './OptionSheet'
import { PopupMenu } from './PopupMenu'

interface Props<Value> {
  filters: Option<Value>[]
  selected: Value
  onSelect: (value: Value) => void
}

/** A small menu in a header that narrows a list to one status. */
export const StatusFilterMenu = <Value,>({ filters, selected, onSelect }: Props<Value>) => (
  <PopupMenu
    iconName="filter"
    label={t('accessibility.filter')}
    options={filters.map(({ label, value }) => ({
      label,
      isChosen: value === selected,
      onPress: () => onSelect(value),
    }))}
  />
)
