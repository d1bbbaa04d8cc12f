import { useState } from 'react'

import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { atHand, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { type ChangeFields, CustomFieldInputs } from '../customFields/CustomFieldInputs'
import { type FilledField, missingIn, updatesOf } from '../customFields/FilledField'
import {
  bodyFrom,
  parentOf,
  settledValues,
  shownFields,
  titleOf,
  type Value,
  type Values,
  valuesFrom,
} from '../fields/Field'
import { FormField } from '../fields/FormField'
import { useLookups } from '../fields/useLookups'
import { sectionView, shows } from '../sectionView'
import { findFault } from './findFault'
import type { FormKind, RecordProps } from './FormKind'
import { FormScreen } from './FormScreen'
import { type Opened, openRecord } from './openRecord'
import { useRecordSender } from './useRecordSender'
import { useSaving } from './useSaving'

/** The form of one record of the profile, drawn from the description of its kind. */
export function RecordForm({ kind, update_type, data: given }: RecordProps & { kind: FormKind }) {
  const { busy, call, track } = useCall()
  const lookups = useLookups()
  const save = useSaving()
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.section)
  const send = useRecordSender(kind, view, call)
  const isEdit = update_type === 'edit'
  const [values, setValues] = useState<Values>({})
  const [customFields, setCustomFields] = useState<FilledField[]>([])
  const [isChanged, setIsChanged] = useState(false)

  async function open(): Promise<Reply<Opened>> {
    if (settings.length === 0) {
      const reply = await call(profileSettingsActionExecute, 'get_visibilityInfo')
      if (!reply.ok) return reply
    }
    return given && isEdit ? atHand({ record: given, customFields: [] }) : openRecord(kind, call, isEdit)
  }
  function fill({ record, customFields }: Opened) {
    setValues(valuesFrom(kind.fields, record))
    setCustomFields(customFields)
  }
  const { data: opened, failure, reload } = useLoad(open, fill)

  const isNew = opened ? !opened.record : !isEdit
  // What can't be added doesn't show an empty form.
  const fields = opened && (!isNew || kind.calls.add) ? shownFields(kind.fields, values, view, isNew) : []
  const hasInput = fields.some((field) => field.send) || customFields.length > 0
  const asks = hasInput && (isChanged || !kind.leavesUnasked)
  const goBack = useGuardedBack(asks && t(kind.leaveQuestion))

  function change(name: string, value: Value, more?: Values) {
    setValues((before) => ({ ...before, [name]: value, ...more }))
    setIsChanged(true)
  }

  // Apart from what depends on the fields, so that it stays the same while the user types.
  const changeExtra: ChangeFields = (update) => {
    setCustomFields(update)
    setIsChanged(true)
  }

  async function prepare(): Promise<object | undefined> {
    const settled = await track(settledValues(kind.fields, values, lookups))
    if (!settled) {
      await notify(t('common.please_retry'))
      return
    }
    const fault = await track(
      findFault({
        fields,
        values: settled,
        record: opened?.record,
        view,
        lookups,
        missingCustomFields: missingIn(customFields.filter(({ id }) => shows(view, [`custom_${id}`]))),
        separator: kind.tellsPlainly ? ', ' : ',',
      }),
    )
    if (fault) {
      await (kind.tellsPlainly ? notify('', fault) : notify(fault))
      return
    }
    const extra = customFields.length > 0 ? { custom_fields: updatesOf(customFields) } : {}
    return { ...bodyFrom(kind.fields, settled, view), ...extra }
  }

  const saveForm = () =>
    save({
      prepare,
      async send(body) {
        const reply = await send(body, opened ?? {})
        // Other screens show some of it from the store, as the home tab does with the name.
        if (reply.ok) void kind.calls.read(call)
        return reply
      },
      refusalTitle: kind.refusalTitle,
    })

  return (
    <FormScreen
      headerText={t((isNew && kind.newTitle) || kind.title)}
      onBack={goBack}
      onSave={hasInput && (() => void saveForm())}
      busy={busy}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {opened && fields.length === 0 && !hasInput ? <EmptyState emptyStateText={kind.none && t(kind.none)} /> : null}
      {fields.map((field) => (
        <FormField
          key={field.name}
          field={field}
          title={kind.isUnmarked ? t(field.title) : titleOf(field, view)}
          value={values[field.name] ?? null}
          parent={parentOf(field, values)}
          change={change}
          isNew={isNew}
          lookups={lookups}
          track={track}
          onSubmit={field === fields.at(-1) ? () => void saveForm() : undefined}
        />
      ))}
      <CustomFieldInputs fields={customFields} onChange={changeExtra} track={track} />
    </FormScreen>
  )
}
