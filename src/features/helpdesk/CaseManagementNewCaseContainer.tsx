/*
 * Collects the type, location, description and attachments of a new case and sends them with the
 * category chosen before. Submitting runs in a fixed order: confirmation, check of the fields,
 * sending, then a notice and the way back to the helpdesk's home. So that a repeated attempt
 * needn't create a second case, the request is wrapped with a way to recognise the case in the
 * list. A failure leaves the form open with what was entered.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { casesActionExecute } from '../../actions/cases'
import { oneMore } from '../../api/oneMore'
import { id, list, record, text, type ValueOf } from '../../api/readers'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { closeForm } from '../../requests/closeForm'
import { t, type TextKey } from '../../texts/translator'
import { AttachmentList } from '../../ui/AttachmentList'
import { areTooLarge, type PickedAttachment } from '../../ui/attachments'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { confirm, notify, notifyFailure } from '../../ui/dialogs'
import { LoadFailure } from '../../ui/LoadFailure'
import { OutlinedDropdown } from '../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../ui/OutlinedTextInput'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { TitleValueRow } from '../../ui/TitleValueRow'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { useSender } from '../../ui/useSender'
import { asCreated, fetchCase, fetchCases } from './Case'
import { caseCategory, caseSubCategory } from './CaseCategory'

const caseType = record({ id, name: text })
type CaseType = ValueOf<typeof caseType>

/**
 * Handed to `AttachmentList` as its limit. The check before sending looks at whether a required
 * attachment is there and at the sizes, not at this number.
 */
const MAX_ATTACHMENTS = 5

/**
 * The two records that the screen of categories passes to `open`, under the same names.
 */
export const reads = record({ rowcategory: caseCategory, subcategory: caseSubCategory })

/** The form of a new case. */
export default function CaseManagementNewCaseContainer({ rowcategory, subcategory }: ValueOf<typeof reads>) {
  const form = useScene()
  const { busy, call, callQuietly, track } = useCall()
  const sendOnce = useSender()
  const goBack = useGuardedBack(t('helpdesk.alert_discard'))
  // A failure here takes the place of the dropdown alone. The other fields can be filled in
  // meanwhile, but without a type the check lets nothing through.
  const { data, failure, reload } = useLoad(() =>
    callQuietly(casesActionExecute, 'get_case_types').then(as(record({ caseTypes: list(caseType) }))),
  )
  const [chosenType, setChosenType] = useState<CaseType>()
  const [location, setLocation] = useState('')
  const [description, setDescription] = useState('')
  const [attachments, setAttachments] = useState<PickedAttachment[]>([])

  // Gives the key of the first fault, in the order of the fields on the screen, or undefined when
  // the form may be sent. Attachments are required only where the sub-category says so.
  function caseFormValidation(): TextKey | undefined {
    if (!chosenType) return 'helpdesk.error_type'
    if (!location) return 'helpdesk.error_location'
    if (!description) return 'helpdesk.error_description'
    if (subcategory.is_require_attachment && attachments.length === 0)
      return 'expense.expense_form_errors.attachment_error'
    if (areTooLarge(attachments)) return 'alert.leaves.file_size_limit'
  }

  async function submitForm(): Promise<void> {
    firebaseLogEvent('click_submit_helpdesk_submit_screen')
    if (!(await confirm(t('helpdesk.confirm'), { note: t('helpdesk.confirmation') }))) {
      return firebaseLogEvent('click_cancel_submit_helpdesk_submit_screen')
    }
    firebaseLogEvent('click_yes_submit_helpdesk_submit_screen')
    const fault = caseFormValidation()
    if (fault) return notify(t(fault))

    // The check has made sure of a type by now; the `?.` is there for the compiler, which can't
    // see that. Of an attachment, just content and name are sent.
    const body = {
      case_category_id: rowcategory.id,
      case_subcategory_id: subcategory.id,
      case_type_id: chosenType?.id,
      location,
      description,
      attachments: attachments.map(({ content, name }) => ({ content, name })),
    }
    // The list holds names but neither location nor description. So the names are compared first,
    // and the full case is fetched only when both agree, which saves a request for each of the
    // others. Texts are trimmed on both sides, so "Floor 2 " and "Floor 2" are the same. A case
    // that can't be loaded counts as a different one.
    const addition = oneMore({
      list: () => fetchCases(call),
      async isMeant({ id, category_name, sub_category_name }) {
        if (category_name !== rowcategory.name || sub_category_name !== subcategory.name) return false
        const one = await fetchCase(call, id)
        return (
          one.ok && one.data.location.trim() === location.trim() && one.data.description.trim() === description.trim()
        )
      },
      send: () => call(casesActionExecute, 'post_case_create_case', body).then(asCreated),
    })
    // What identifies the submission is the body with the addresses of the files in place of their
    // contents. The later key replaces the one from the spread, so the order counts.
    const sending = sendOnce({ ...body, attachments: attachments.map(({ uri }) => uri) }, addition)
    const reply = await stayWhileSending(form.key, sending)
    // Reported before the outcome is looked at: a request whose reply was lost may still have
    // created the case.
    recordsMayHaveChanged(reply)
    if (!reply.ok) return notifyFailure(reply)
    await notify(t('helpdesk.submit_case'))
    // Reached after a success, once the notice has been dismissed.
    closeForm(form, 'CaseManagementHomeContainer')
  }

  // Each option carries the whole type as its value, so `chosenType` has the name to show and the
  // id to send. Until the types are loaded the options are undefined.
  return (
    <ScreenLayout
      headerText={t('helpdesk.new_request')}
      busy={busy}
      onBack={goBack}
      firebase={{
        sceneName: 'helpdesk_submit_screen',
        className: 'HelpSubmitScreen',
        logEvent: 'view_case_input_helpdesk_submit_screen',
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <TitleValueRow title={t('helpdesk.category')} value={rowcategory.name} />
        <TitleValueRow title={t('helpdesk.subcategory')} value={subcategory.name} />
        {failure ? (
          <LoadFailure message={failure} onRetry={reload} />
        ) : (
          <OutlinedDropdown
            placeholder={t('helpdesk.type')}
            value={chosenType?.name}
            options={data?.caseTypes.map((type) => ({ label: type.name, value: type }))}
            onSelect={setChosenType}
          />
        )}
        <OutlinedTextInput
          header={t('helpdesk.location')}
          placeholder={t('helpdesk.ask_location')}
          value={location}
          onChangeText={setLocation}
        />
        <OutlinedTextInput
          multiline
          header={t('helpdesk.description')}
          placeholder={t('helpdesk.ask_description')}
          value={description}
          onChangeText={setDescription}
        />
        <AttachmentList
          heading={t('common.attachment')}
          sheetTitle={t('leaves.my_request.select_attachment')}
          attachments={attachments}
          max={MAX_ATTACHMENTS}
          onChange={setAttachments}
          track={track}
        />
      </ScrollView>
      <BottomButtonBar buttons={[{ text: t('helpdesk.submit'), onPress: () => void submitForm() }]} />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ page: { gap: 4, padding: 20, paddingTop: 8 } })
