import { useState } from 'react'

import { userActionExecute } from '../../../actions/user'
import type { Reply } from '../../../api/reply'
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
import { type ChangeFields, CustomFieldInputs } from './CustomFieldInputs'
import { type FilledField, missingIn, updatesOf } from './FilledField'

interface Props {
  headerText: string
  firebase?: ScreenView
  load: (call: Call) => Promise<Reply<CustomField[]>>
  isReadOnly?: boolean
  /** How saving is spoken of. */
  saving?: Pick<Saving, 'heading' | 'refusalTitle' | 'done'> & { agree?: string }
}

/** A form of extra fields alone. */
export function CustomFieldsScreen({ headerText, firebase, load, isReadOnly, saving }: Props) {
  const { busy, call, track } = useCall()
  const save = useSaving()
  const [fields, setFields] = useState<FilledField[]>([])
  const [isChanged, setIsChanged] = useState(false)
  const goBack = useGuardedBack(isChanged && t('profile.discard_changes_alert'))
  const { data, failure, reload } = useLoad(() => load(call), setFields)

  // Apart from what depends on the fields, so that it stays the same while the user types.
  const change: ChangeFields = (update) => {
    setFields(update)
    setIsChanged(true)
  }

  const saveForm = () =>
    save({
      ...saving,
      events: {
        ask: 'click_submit_other_details',
        refuse: 'click_cancel_submit_other_details',
        agree: saving?.agree,
      },
      async prepare() {
        const missing = missingIn(fields)
        if (missing.length === 0) return { custom_fields: updatesOf(fields) }
        await notify(t('alert.profile.field_required_err', { fieldName: missing.join(',') }))
      },
      send: (body) => call(userActionExecute, 'put_userPutCustomFields', body),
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
        <CustomFieldInputs fields={fields} onChange={change} track={track} />
      )}
    </FormScreen>
  )
}
