import type { Option } from '../../../ui/OptionSheet'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'

interface Props<Value> {
  title: string
  options: Option<Value>[]
  chosen: Value
  onChoose: (value: Value) => void
}

/** A field whose value is one of those that the company offers. */
export const ChoiceField = <Value,>({ title, options, chosen, onChoose }: Props<Value>) => (
  <OutlinedDropdown
    placeholder={title}
    value={options.find(({ value }) => value === chosen)?.label}
    options={options}
    onSelect={onChoose}
  />
)
