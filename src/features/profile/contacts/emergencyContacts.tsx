/*
 * Describes an emergency contact as rows for a section and as fields for a form, and gives the
 * form to RecordForm. The address is where the two differ most: the section writes it as one text
 * of several lines, while the form edits street, country, state, city and postcode apart. One
 * setting key governs the address in both.
 */
import { myContactsActionExecute } from '../../../actions/myContacts'
import { record, text as textOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { choice } from '../fields/choice'
import { placeFields } from '../fields/placeFields'
import { isBlank, text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { orNone } from '../sections/values'

/**
 * Reads the names of the places as the server stores them, whereas the form works with country_id,
 * state_id and city_id. The reader for texts is imported as textOf because text is already the
 * maker of form fields here.
 */
const place = record({ address: textOf, city: textOf, state: textOf, postal_code: textOf, country: textOf })

/** One line for each part that there is. */
function writeAddress(contact: unknown): string {
  const { address, city, state, postal_code, country } = place(contact)
  // State and postcode share a line: 'Selangor' and '40000' give 'Selangor 40000'. Empty parts are
  // dropped before the join, so a postcode alone has no space in front of it.
  const stateLine = [state, postal_code].filter(Boolean).join(' ')
  // With the address '1 Jalan Satu', the city 'Shah Alam', the state line above and the country
  // 'Malaysia' this gives four lines, with a comma at the end of the first three. A contact with
  // none of these parts gives an empty text, which the row hands to orNone.
  return [address, city || state, stateLine, country].filter(Boolean).join(',\n')
}

/**
 * The address row takes a function as its value where the others name a property, because its text
 * is put together from five properties of the contact.
 */
export const emergencyContactSection: SectionKind = {
  section: 'emergency_contact',
  title: 'profile.my_contact.emergency_details_edit',
  event: 'click_emergency_contact',
  rows: [
    { title: 'profile.family_card.name', keys: ['emergency_contact_name'], value: 'name' },
    { title: 'profile.family_card.contact_number', keys: ['emergency_contact_contact_number'], value: 'contact_no' },
    { title: 'profile.family_card.relationship', keys: ['emergency_contact_relationship'], value: 'relationship' },
    { title: 'profile.family_card.email', keys: ['emergency_contact_email'], value: 'email', write: orNone },
    {
      title: 'profile.family_card.address',
      keys: ['emergency_contact_address'],
      value: writeAddress,
      write: orNone,
    },
  ],
  needsField: /./,
  none: 'profile.family_card.no_emergency_contacts',
  editorTitle: 'profile.my_contact.emergency_details_edit',
}

/** The whole address shows with the one field that the settings have for it. */
const ADDRESS = ['emergency_contact_address']

/**
 * The four fields after the street line are unmarked and share its key, so they can't be set apart
 * from it. Country, state and city are made by a single placeFields call, and the spread puts them
 * between street and postcode. Only the name is required, and isBlank decides when it is missing.
 * The relationship is held as relationship_id but has contact_relationship_id as its name for
 * sending.
 */
export const emergencyContactForm: FormKind = {
  section: 'emergency_contact',
  title: 'profile.my_contact.emergency_details_edit',
  fields: [
    text('name', {
      title: 'profile.family_card.name',
      placeholder: 'profile.family_card.name_label',
      keys: ['emergency_contact_name'],
      autoCapitalize: 'words',
      required: 'shown',
      isMissing: isBlank,
    }),
    text('contact_no', {
      title: 'profile.family_card.contact_number',
      placeholder: 'profile.family_card.contact_num_label',
      keys: ['emergency_contact_contact_number'],
      keyboardType: 'phone-pad',
    }),
    choice('relationship_id', {
      title: 'profile.family_card.relationship',
      keys: ['emergency_contact_relationship'],
      sentAs: 'contact_relationship_id',
      list: 'relationships',
    }),
    text('email', {
      title: 'profile.family_card.email',
      placeholder: 'profile.family_card.email_label',
      keys: ['emergency_contact_email'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
    }),
    text('address', {
      title: 'profile.family_card.address',
      placeholder: 'profile.family_card.address_label',
      keys: ADDRESS,
      autoCapitalize: 'words',
      maxLength: 150,
    }),
    ...placeFields({
      country: {
        name: 'country_id',
        title: 'profile.family_card.country',
        placeholder: 'profile.family_card.country_select',
        keys: ADDRESS,
        unmarked: true,
      },
      state: {
        name: 'state_id',
        title: 'profile.family_card.state',
        placeholder: 'profile.family_card.state_select',
        keys: ADDRESS,
        unmarked: true,
      },
      city: {
        name: 'city_id',
        title: 'profile.family_card.city',
        placeholder: 'profile.family_card.city_select',
        keys: ADDRESS,
        unmarked: true,
        choosesOnlyOne: true,
      },
    }),
    text('postal_code', {
      title: 'profile.family_card.postcode',
      placeholder: 'profile.family_card.postcode_label',
      keys: ADDRESS,
      unmarked: true,
      autoCapitalize: 'none',
    }),
  ],
  calls: recordCalls(myContactsActionExecute, {
    read: 'get_userEmergencyContact',
    add: 'post_userEmergencyContact',
    change: 'put_userEmergencyContact',
  }),
  // The text must go on matching the name under which this editor is opened; nothing links it to
  // the component below.
  open: (props) => open('MyContactsEmergencyEditContainer', props),
  events: { add: 'click_add_emergency_contact_details', edit: 'click_edit_emergency_contact_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.error',
}

export default function MyContactsEmergencyEditContainer(props: RecordProps) {
  return <RecordForm kind={emergencyContactForm} {...props} />
}
