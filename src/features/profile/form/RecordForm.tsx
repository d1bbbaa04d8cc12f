/*
 * Draws one record of the profile from the description in `kind` and saves what the user does to
 * it. Loading yields the opened values; on each render the user's changes are laid over them, and
 * the merged values decide which fields show. Saving runs `prepare`, which checks the form and
 * narrows it to the user's own values, and then `sendOnTop`, which reads the record again and
 * sends those on top of it. What was loaded and what was entered must therefore stay apart until
 * the body is built.
 */
import { useState } from 'react'

import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { atHand, ifRefused, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { CustomFieldInputs } from '../customFields/CustomFieldInputs'
import { type Entries, filledWith, missingIn, updatesOf } from '../customFields/FilledField'
import {
  bodyFrom,
  ownValues,
  parentOf,
  settledValues,
  shownFields,
  titleOf,
  type Value,
  type Values,
} from '../fields/Field'
import { FormField } from '../fields/FormField'
import { useLookups } from '../fields/useLookups'
import { sectionView, shows } from '../sectionView'
import { findFault } from './findFault'
import type { FormKind, RecordProps } from './FormKind'
import { FormScreen } from './FormScreen'
import { type Opened, openedWith, openRecord } from './openRecord'
import { useRecordSender } from './useRecordSender'
import { useSaving } from './useSaving'

interface Props extends RecordProps {
  kind: FormKind
  /** Hears what the user has changed, once the server has taken it. */
  onSaved?: (changes: Values) => void
}

/** The form of one record of the profile, drawn from the description of its kind. */
export function RecordForm({ kind, update_type, data, onSaved }: Props) {
  const { busy, call, callQuietly, track } = useCall()
  const lookups = useLookups()
  const save = useSaving()
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.section)
  const send = useRecordSender(kind, view, call)
  const isEdit = update_type === 'edit'
  const given = isEdit ? data : undefined
  /** What the user has changed, apart from the rest: the company may correct that meanwhile. */
  const [changes, setChanges] = useState<Values>({})
  // What was entered in the extra fields. It has its own state because it leaves under
  // `custom_fields` and not among the record's own values.
  const [entries, setEntries] = useState<Entries>({})
  // Counts touched names and not differences: a value that is typed back to what it was still
  // counts as changed.
  const isChanged = Object.keys({ ...changes, ...entries }).length > 0

  async function open(): Promise<Reply<Opened>> {
    if (settings.length === 0) {
      const reply = await call(profileSettingsActionExecute, 'get_visibilityInfo')
      if (!reply.ok) return reply
    }
    // A record that came with the props opens without a request. It may be out of date by then,
    // which is why `sendOnTop` reads it again before sending.
    return given ? atHand(openedWith(kind, given)) : openRecord(kind, call, isEdit)
  }
  const { data: opened, failure, reload } = useLoad(open)
  const refusal = failure ?? opened?.refusal
  const values = { ...opened?.values, ...changes }
  const customFields = filledWith(entries, opened?.customFields)

  // Once opened, the record decides and not `update_type`: a form opened to add the only record of
  // its kind turns into a change if the server already has one.
  const isNew = opened ? !opened.record : !isEdit
  // What can't be added doesn't show an empty form.
  const fields = opened && (!isNew || kind.calls.add) ? shownFields(kind.fields, values, view, isNew) : []
  // A field without `send` only shows something. A form made of nothing else gets no way to save
  // and asks no question when it is left.
  const hasInput = fields.some((field) => field.send) || customFields.length > 0
  const asks = hasInput && (isChanged || !kind.leavesUnasked)
  const goBack = useGuardedBack(asks && t(kind.leaveQuestion))

  // `more` sets further fields in the same update, so that no render sees a new value beside
  // others that no longer fit it. It is spread last and wins where it names the same field.
  const change = (name: string, value: Value, more?: Values) =>
    setChanges((before) => ({ ...before, [name]: value, ...more }))

  // Yields nothing where the user has already been told why. `save` then sends nothing, and the
  // form stays open as it is.
  async function prepare(): Promise<Values | undefined> {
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
    return ownValues(kind.fields, settled, changes)
  }

  /** The record as the server has it now, with what the user has changed on top. Where it refuses, as it shows here. */
  async function sendOnTop(own: Values): Promise<Reply> {
    // `given` leads `openRecord` to the same record by its id. A new record of a kind that may
    // have several has none, so this asks nothing and comes back empty.
    const now = await track(openRecord(kind, callQuietly, isEdit, given)).then(ifRefused(opened))
    if (!now.ok) return now
    // Without a record in the fresh reply the opened one counts, so its id isn't lost and a change
    // doesn't become an addition. If an only record has appeared meanwhile, it is changed instead
    // of a second being added.
    const latest = now.data?.record ? now.data : opened
    const extra = updatesOf(filledWith(entries, latest?.customFields))
    // The order of the spreads matters. If the form opened with name "A" and city 3, the user
    // picked city 7 and the server now has name "B", the body carries "B" and 7.
    return send(
      {
        ...bodyFrom(kind.fields, { ...latest?.values, ...own }, view),
        ...(extra.length > 0 && { custom_fields: extra }),
      },
      latest?.record?.id,
    )
  }

  const saveForm = () =>
    save({
      prepare,
      async send(own) {
        const reply = await sendOnTop(own)
        if (!reply.ok) return reply
        onSaved?.(own)
        // Other screens show some of it from the store, as the home tab does with the name.
        void kind.calls.read(call)
        // The reading above isn't waited for, so neither its duration nor its failure changes the
        // outcome of a save that has succeeded.
        return reply
      },
      refusalTitle: kind.refusalTitle,
    })

  // A refusal and the fields can stand together: where the server wouldn't list the records but
  // one can be added, the reason shows above an empty form.
  return (
    <FormScreen
      headerText={t((isNew && kind.newTitle) || kind.title)}
      onBack={goBack}
      onSave={hasInput && (() => void saveForm())}
      busy={busy}
    >
      {refusal ? <LoadFailure message={refusal} onRetry={reload} /> : null}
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
      <CustomFieldInputs fields={opened?.customFields} entries={entries} onChange={setEntries} track={track} />
    </FormScreen>
  )
}
