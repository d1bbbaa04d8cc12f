/*
 * Shows a text input for each extra field of the form and writes edits back through change.
 */
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import type { Claim } from './useClaimForm'

/** The text fields that the company has added to a policy. */
export function ExtraFields({ claim: { form, change } }: { claim: Claim }) {
  // Takes the list from the form that change passes in, not from this render, and copies it with
  // one value replaced. Fields are matched by position, so two with the same name stay apart.
  const enter = (index: number, value: string) =>
    change(({ extra_fields }) => ({
      extra_fields: extra_fields.map((field, position) => (position === index ? { ...field, value } : field)),
    }))
  return form.extra_fields.map(({ name, value }, index) => (
    <OutlinedTextInput key={index} header={name} value={value} onChangeText={(text) => enter(index, text)} />
  ))
}
