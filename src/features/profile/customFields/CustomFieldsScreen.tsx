/*
 * Shows extra fields for reading or filling in, and sends them all in one request. The loaded list
 * and the user's entries are kept apart and joined by filledWith, once for checking and once more
 * over a newly loaded list just before sending.
 */
import { useState } from 'react'

import { userActionExecute } from '../../../actions/user'
import { ifRefused, type Reply } from '../../../api/reply'
import { type Call, useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { t } from '../../../texts/translator'
import type { CustomField } from '../../../ui/customFields'
import { CustomFieldRows } from '../../../ui/CustomFieldsCard'
import { notify } from '../../../ui/dialogs'
import { EmptyState } from '../../../ui/EmptyState'
import { LoadFailure } from '../../../ui/LoadFailure'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import type { ScreenView } from '../../../ui/useScreenView'
import { FormScreen } from '../form/FormScreen'
import { type Saving, useSaving } from '../form/useSaving'
import { CustomFieldInputs } from './CustomFieldInputs'
import { type Entries, filledWith, missingIn, updatesOf } from './FilledField'

interface Props {
  headerText: string
  firebase?: ScreenView
  /**
   * Called with the ordinary call for display and with the quiet one before sending, so it must be
   * repeatable.
   */
  load: (call: Call) => Promise<Reply<CustomField[]>>
  /** What the screen below has loaded. */
  known?: CustomField[]
  isReadOnly?: boolean
  /** How saving is spoken of. */
  saving?: Pick<Saving, 'heading' | 'refusalTitle' | 'done'> & { agree?: string }
}

/** A form of extra fields alone. */
export function CustomFieldsScreen({ headerText, firebase, load, known, isReadOnly, saving }: Props) {
  const { busy, call, callQuietly, track } = useCall()
  const save = useSaving()
  /** What the user has changed, apart from the rest: the company may correct that meanwhile. */
  const [entries, setEntries] = useState<Entries>({})
  // A field counts as changed once it has an entry, even if the user has typed the old value
  // again.
  const goBack = useGuardedBack(Object.keys(entries).length > 0 && t('profile.discard_changes_alert'))
  const { data, failure, reload } = useLoad(() => load(call), undefined, known)
  // Until data arrives this is an empty list, which also keeps the save button away.
  const fields = filledWith(entries, data)

  const saveForm = () =>
    save({
      ...saving,
      events: {
        ask: 'click_submit_other_details',
        refuse: 'click_cancel_submit_other_details',
        agree: saving?.agree,
      },
      // Gives back the entries only when nothing is missing. Otherwise the user is told the names
      // joined by commas, such as "Licence,Licence Attachments", and the result is undefined.
      async prepare() {
        const missing = missingIn(fields)
        if (missing.length === 0) return entries
        await notify(t('alert.profile.field_required_err', { fieldName: missing.join(',') }))
      },
      // Loads again because updatesOf sends every field, not just the changed ones. If the company
      // has meanwhile corrected field 7 and the user only touched field 8, the corrected value of
      // 7 goes out instead of the outdated one. Entries for fields that the new list lacks are
      // dropped, and a failed load is returned before anything is put.
      async send(own) {
        const now = await track(load(callQuietly)).then(ifRefused(data))
        if (!now.ok) return now
        const custom_fields = updatesOf(filledWith(own, now.data))
        return call(userActionExecute, 'put_userPutCustomFields', { custom_fields })
      },
    })

  return (
    <FormScreen
      headerText={headerText}
      onBack={goBack}
      onSave={fields.length > 0 && !isReadOnly && (() => void saveForm())}
      busy={busy}
      firebase={firebase}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {data?.length === 0 ? <EmptyState /> : null}
      {isReadOnly ? (
        <CustomFieldRows customFields={data ?? []} />
      ) : (
        <CustomFieldInputs fields={data} entries={entries} onChange={setEntries} track={track} />
      )}
    </FormScreen>
  )
}
