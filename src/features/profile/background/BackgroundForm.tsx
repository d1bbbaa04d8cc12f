/*
 * Draws the form of a BackgroundKind, for a new record or an existing one. The field descriptions
 * and the record give the first values, and the fields then report to one shared state through
 * change. Saving asks for confirmation and closes the scene.
 */
import { useState } from 'react'

import { useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { confirm } from '../../../ui/dialogs'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { type Value, type Values, valuesFrom } from '../fields/Field'
import { FormField } from '../fields/FormField'
import { useLookups } from '../fields/useLookups'
import { FormScreen } from '../form/FormScreen'
import type { Contents } from '../StoredRecord'
import type { BackgroundKind } from './BackgroundKind'

interface Props {
  kind: BackgroundKind
  update_type?: string
  record?: Contents
}

/** Nothing that is entered here is kept: the server has no place for it yet. */
export function BackgroundForm({ kind, update_type, record }: Props) {
  const scene = useScene()
  const { busy, track } = useCall()
  const lookups = useLookups()
  // A missing update_type counts as a new record too.
  const isNew = update_type !== 'edit'
  // The values are filled once, when the form mounts, so a later record prop doesn't replace what
  // was entered. An edit without a record starts from an empty one.
  const [values, setValues] = useState(() => valuesFrom(kind.fields, isNew ? undefined : (record ?? {})))
  const goBack = useGuardedBack(t('profile.my_background.changes_alert'))

  // Builds on the latest state, so changes in quick succession don't undo each other. Entries in
  // more win over value under the same name.
  const change = (name: string, value: Value, more?: Values) =>
    setValues((before) => ({ ...before, [name]: value, ...more }))

  async function save() {
    // Declining leaves the form open with its values.
    if (await confirm(t('profile.my_background.save_alert'))) scene.close()
  }

  return (
    <FormScreen headerText={t(kind.title)} onBack={goBack} onSave={() => void save()} busy={busy}>
      {kind.fields.map((field) => (
        <FormField
          key={field.name}
          field={field}
          title={t(field.title)}
          value={values[field.name] ?? null}
          parent={null}
          change={change}
          isNew={isNew}
          lookups={lookups}
          track={track}
        />
      ))}
    </FormScreen>
  )
}
