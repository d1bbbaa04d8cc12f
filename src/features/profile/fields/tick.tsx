/*
 * Makes a yes-or-no field, read from the record by `flag`.
 */
import { flag } from '../../../api/readers'
import { TickBox } from '../../../ui/TickBox'
import type { Field, FieldRules } from './Field'

export function tick(name: string, rules: FieldRules): Field {
  return {
    ...rules,
    name,
    begin: (record) => flag(record?.[name]),
    input: ({ title, value, onChange }) => <TickBox label={title} checked={value === true} onChange={onChange} />,
    // Whatever isn't exactly true, null included, is sent as 0.
    send: (value) => ({ [name]: value === true ? 1 : 0 }),
  }
}
