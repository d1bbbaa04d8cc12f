/*
 * Describes personal contacts as rows for a section and as fields for a form, and gives the form
 * to RecordForm. It also holds the reader that splits a reply into contacts and addresses, on
 * which the address form and the contacts screen rely as well, so a change to its shape reaches
 * all three.
 */
import { myContactsActionExecute } from '../../../actions/myContacts'
import { record } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { validateEmail } from '../../../ui/validators'
import { choice } from '../fields/choice'
import { text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { storedRecords } from '../StoredRecord'

/** What one reply brings. */
export const personalContacts = record({ contacts: storedRecords, addresses: storedRecords })

/**
 * Addresses use the same section name, so the pattern tells the keys apart. It wants a further
 * character after 'personal_contact': 'personal_contact_type' matches, the bare section name and
 * 'personal_address_type' don't.
 */
export const personalContactSection: SectionKind = {
  section: 'personal_contact',
  title: 'profile.my_contact.personal_contact_edit',
  event: 'click_personal_contact',
  rows: [
    { title: 'profile.family_card.type', keys: ['personal_contact_type'], value: 'contact_type' },
    { title: 'profile.family_card.contact_number', keys: ['personal_contact_contact_number'], value: 'contact_no' },
    { title: 'profile.family_card.work_email', keys: ['personal_contact_email_address'], value: 'email' },
  ],
  needsField: /personal_contact\w/,
  none: 'profile.family_card.no_personal_contacts',
  editorTitle: 'profile.my_contact.personal_contact_edit',
}

export const personalContactForm: FormKind = {
  section: 'personal_contact',
  title: 'profile.my_contact.my_personal_contact',
  fields: [
    choice('contact_type_id', {
      title: 'profile.family_card.type',
      keys: ['personal_contact_type'],
      required: 'shown',
      list: 'contactTypes',
      isFixed: true,
    }),
    text('contact_no', {
      title: 'profile.family_card.contact_number',
      keys: ['personal_contact_contact_number'],
      keyboardType: 'phone-pad',
      autoComplete: 'tel',
      required: 'shown',
      // Counts characters, not digits, so spaces and a plus sign add to the length. '12345678' has
      // eight and gives the alert; '+60123456' has nine and passes.
      fault: (value) => (value.length < 9 ? 'alert.profile.contact_num_err' : undefined),
    }),
    text('email', {
      title: 'profile.family_card.email',
      keys: ['personal_contact_email_address'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
      autoComplete: 'email',
      required: 'shown',
      // Turns a yes or no into what fault expects: the key of a message, or undefined when nothing
      // is wrong.
      fault: (value) => (validateEmail(value) ? undefined : 'alert.profile.email_err'),
    }),
  ],
  calls: recordCalls(
    myContactsActionExecute,
    { read: 'get_userPersonalContact', add: 'post_userPersonalContact', change: 'put_userPersonalContact' },
    (data) => personalContacts(data).contacts,
  ),
  // Opens the editor for contacts only; addresses from the same reply go to another one.
  open: (props) => open('MyContactsPersonalEditContainer', props),
  events: { add: 'click_add_personal_contact_details', edit: 'click_edit_personal_contact_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.error',
}

export default function MyContactsPersonalEditContainer(props: RecordProps) {
  return <RecordForm kind={personalContactForm} {...props} />
}
