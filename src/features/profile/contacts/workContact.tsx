/*
 * Describes the work contact as rows for a section and as fields for a form, and gives the form to
 * RecordForm. The section shows number, email and work location, but the form has fields for the
 * first two only.
 */
import { myContactsActionExecute } from '../../../actions/myContacts'
import { open } from '../../../platform/navigation'
import { validateEmail } from '../../../ui/validators'
import { isBlank, text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'

export const workContactSection: SectionKind = {
  section: 'work_contact',
  title: 'profile.my_contact.work_contact',
  event: 'click_work_contact',
  rows: [
    { title: 'profile.family_card.contact_number', keys: ['work_contact_contact_number'], value: 'contact_no' },
    { title: 'profile.family_card.work_email', keys: ['work_contact_email_address'], value: 'email' },
    { title: 'profile.family_card.work_location', keys: ['work_contact_work_location'], value: 'address' },
  ],
  needsField: /./,
  none: 'profile.family_card.no_work_contacts',
  hasCustomFields: true,
}

/**
 * There is a call to read and one to change but none to add, and events has no add entry to match.
 * Adding a record here would need both. The two fields name their own messages for a missing
 * value, apart from those for a faulty one.
 */
export const workContactForm: FormKind = {
  section: 'work_contact',
  title: 'profile.my_contact.work_contact',
  isUnmarked: true,
  fields: [
    text('contact_no', {
      title: 'profile.family_card.work_contact_num',
      placeholder: 'profile.family_card.work_contact_num_label',
      keys: ['work_contact_contact_number'],
      keyboardType: 'phone-pad',
      autoComplete: 'tel',
      required: 'shown',
      isMissing: isBlank,
      missing: 'alert.profile.work_contact_err',
      // The limit is one higher than for a personal number: '012345678' with nine characters gives
      // the alert, '0123456789' with ten passes. Any character counts, not just digits.
      fault: (value) => (value.length < 10 ? 'alert.profile.contact_num_err' : undefined),
    }),
    text('email', {
      title: 'profile.family_card.work_email',
      placeholder: 'profile.family_card.work_email_label',
      keys: ['work_contact_email_address'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
      autoComplete: 'email',
      required: 'shown',
      isMissing: isBlank,
      missing: 'alert.profile.work_email_err',
      // A blank email has its own message through isMissing; this one is for text that
      // validateEmail turns down.
      fault: (value) => (validateEmail(value) ? undefined : 'alert.profile.email_err'),
    }),
  ],
  calls: recordCalls(myContactsActionExecute, { read: 'get_userWorkContact', change: 'put_userWorkContact' }),
  isSingle: true,
  none: 'profile.family_card.no_work_contacts',
  open: (props) => open('MyContactsWorkEditContainer', props),
  events: { edit: 'click_edit_work_contact_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.error',
}

export default function MyContactsWorkEditContainer(props: RecordProps) {
  return <RecordForm kind={workContactForm} {...props} />
}
