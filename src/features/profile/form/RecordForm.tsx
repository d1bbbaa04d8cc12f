import { useState } from 'react'

import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { atHand, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { customFields as readCustomFields } from '../../../ui/customFields'
import { notify } from '../../../ui/dialogs'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { type ChangeFields, CustomFieldInputs } from '../customFields/CustomFieldInputs'
import { type FilledField, missingIn, updatesOf } from '../customFields/FilledField'
import { FormScreen } from '../FormScreen'
import { sectionView, shows } from '../sectionView'
import { useSaving } from '../useSaving'
import { bodyFrom, shownFields, type StoredRecord, titleOf, type Value, type Values, valuesFrom } from './Field'
import { findFault } from './findFault'
import { FormField } from './FormField'
import { hasNone, type Opened, type RecordKind } from './RecordKind'
import { useLookups } from './useLookups'
import { useSending } from './useSending'

/** What a form's scene is opened with; checklists open it with nothing. */
export interface RecordProps {
  /** "edit" changes the given record, anything else adds one. */
  update_type?: string
  data?: StoredRecord
}

/** The form of one record of the profile, drawn from the description of its kind. */
export function RecordForm({ kind, update_type, data: given }: RecordProps & { kind: RecordKind }) {
  const { busy, call, track } = useCall()
  const lookups = useLookups()
  const save = useSaving()
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.section)
  const send = useSending(kind, view, call)
  const [values, setValues] = useState<Values>({})
  const [customFields, setCustomFields] = useState<FilledField[]>([])
  const [isChanged, setIsChanged] = useState(false)

  async function open(): Promise<Reply<Opened>> {
    if (settings.length === 0) {
      const reply = await call(profileSettingsActionExecute, 'get_visibilityInfo')
      if (!reply.ok) return reply
    }
    if (given && update_type === 'edit') return atHand({ record: given, customFields: [] })
    const reply = await kind.calls.read(call)
    // A refusal may say that there is none yet, but not of one that the user has seen, or that exists from the beginning.
    const isFirst = kind.calls.add && update_type !== 'edit' && hasNone(reply.body)
    // One more can be added beside records that the server doesn't list. The only one must be known, or a save loses it.
    if (!reply.ok && (!reply.body || (kind.isSingle && !isFirst))) return reply
    const record = kind.isSingle && reply.ok ? reply.data[0] : undefined
    const customFields = record && kind.hasCustomFields ? readCustomFields(reply.body?.custom_fields) : []
    return atHand({ record, customFields, none: !reply.ok && hasNone(reply.body) ? reply.message : undefined })
  }
  const { data, failure, reload } = useLoad(open, (opened) => {
    setValues(valuesFrom(kind.fields, opened.record))
    setCustomFields(opened.customFields)
  })

  // What can't be added doesn't show an empty form.
  const opened = data?.record || kind.calls.add ? data : undefined
  const isNew = !opened?.record
  const fields = opened ? shownFields(kind.fields, values, view, isNew) : []
  const extraFields = opened ? customFields : []
  const hasInput = fields.some((field) => field.send) || extraFields.length > 0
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

  /** The values once every list has come that fills some of them; nothing when one can't be had. */
  async function settle(): Promise<Values | undefined> {
    const settled: Record<string, Value> = { ...values }
    for (const { name, of, settle } of kind.fields) {
      const value = settle && (await settle(values[name] ?? null, (of && values[of]) || null, lookups))
      if (value !== undefined) settled[name] = value
      else if (settle) return undefined
    }
    return settled
  }

  function saveForm() {
    let settled = values
    return save({
      async check() {
        const known = await track(settle())
        if (!known) {
          await notify(t('common.please_retry'))
          return false
        }
        settled = known
        const checked = customFields.filter(({ id }) => shows(view, [`custom_${id}`]))
        const fault = await track(
          findFault({
            fields,
            values: settled,
            record: opened?.record,
            view,
            lookups,
            missingCustomFields: missingIn(checked),
            separator: kind.tellsPlainly ? ', ' : ',',
          }),
        )
        if (fault) await (kind.tellsPlainly ? notify('', fault) : notify(fault))
        return !fault
      },
      async send() {
        const body = bodyFrom(kind.fields, settled, view)
        const extra = customFields.length > 0 ? { custom_fields: updatesOf(customFields) } : {}
        const reply = await send({ ...body, ...extra }, opened ?? {})
        // Other screens show some of it from the store, as the home tab does with the name.
        if (reply.ok) void kind.calls.read(call)
        return reply
      },
      refusalTitle: kind.refusalTitle,
    })
  }

  return (
    <FormScreen
      headerText={t((isNew && kind.newTitle) || kind.title)}
      onBack={goBack}
      onSave={hasInput && (() => void saveForm())}
      busy={busy}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {data && fields.length === 0 && !hasInput ? <EmptyState emptyStateText={kind.none && t(kind.none)} /> : null}
      {fields.map((field) => (
        <FormField
          key={field.name}
          field={field}
          title={kind.isUnmarked ? t(field.title) : titleOf(field, view)}
          value={values[field.name] ?? null}
          parent={(field.of && values[field.of]) || null}
          change={change}
          isNew={isNew}
          lookups={lookups}
          track={track}
          onSubmit={field === fields.at(-1) ? () => void saveForm() : undefined}
        />
      ))}
      <CustomFieldInputs fields={extraFields} onChange={changeExtra} track={track} />
    </FormScreen>
  )
}
