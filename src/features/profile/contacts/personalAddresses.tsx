/*
 * Describes personal addresses as rows for a section and as fields for a form, and gives the form
 * to RecordForm. Addresses arrive in the same reply as personal contacts, so the form reads them
 * with the same action and takes its part through the personalContacts reader. They also share the
 * section name personal_contact, which is why needsField asks for a key that goes on after
 * 'personal_address': 'personal_address_city' matches, while 'personal_contact_type' doesn't.
 */
import { myContactsActionExecute } from '../../../actions/myContacts'
import { open } from '../../../platform/navigation'
import { choice } from '../fields/choice'
import { placeFields } from '../fields/placeFields'
import { text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { personalContacts } from './personalContacts'

/** The company's settings keep the fields of addresses with those of the personal contacts. */
export const personalAddressSection: SectionKind = {
  section: 'personal_contact',
  title: 'profile.my_contact.my_personal_address',
  event: 'click_personal_address',
  rows: [
    { title: 'profile.family_card.type', keys: ['personal_address_type'], value: 'address_type' },
    { title: 'profile.family_card.address', keys: ['personal_address_address'], value: 'address' },
    { title: 'profile.family_card.city', keys: ['personal_address_city'], value: 'city' },
    { title: 'profile.family_card.state', keys: ['personal_address_state'], value: 'state' },
    { title: 'profile.family_card.postcode', keys: ['personal_address_postcode'], value: 'postal_code' },
    { title: 'profile.family_card.country', keys: ['personal_address_country'], value: 'country' },
  ],
  needsField: /personal_address\w/,
  none: 'profile.family_card.no_personal_address',
}

/**
 * Every part of the address has a setting key of its own and is required when shown, unlike the
 * emergency address, where one key covers all parts. The last argument of recordCalls picks the
 * addresses; without it the form would be given a reply that also holds contacts. Only the read is
 * shared with personal contacts: adding and changing have their own actions. The section shows
 * names such as city, while the form holds ids such as city_id.
 */
export const personalAddressForm: FormKind = {
  section: 'personal_contact',
  title: 'profile.my_contact.my_personal_address',
  fields: [
    choice('address_type_id', {
      title: 'profile.family_card.type',
      keys: ['personal_address_type'],
      required: 'shown',
      list: 'addressTypes',
      isFixed: true,
    }),
    text('address', {
      title: 'profile.family_card.address',
      placeholder: 'profile.family_card.address_label',
      keys: ['personal_address_address'],
      autoCapitalize: 'words',
      autoComplete: 'street-address',
      maxLength: 150,
      required: 'shown',
    }),
    ...placeFields({
      country: {
        name: 'country_id',
        title: 'profile.family_card.country',
        placeholder: 'profile.family_card.country_select',
        keys: ['personal_address_country'],
        required: 'shown',
      },
      state: {
        name: 'state_id',
        title: 'profile.family_card.state',
        placeholder: 'profile.family_card.state_select',
        keys: ['personal_address_state'],
        required: 'shown',
      },
      city: {
        name: 'city_id',
        title: 'profile.family_card.city',
        placeholder: 'profile.family_card.city_select',
        keys: ['personal_address_city'],
        required: 'shown',
        choosesOnlyOne: true,
      },
    }),
    text('postal_code', {
      title: 'profile.family_card.postcode',
      placeholder: 'profile.family_card.postcode_label',
      keys: ['personal_address_postcode'],
      autoCapitalize: 'none',
      autoComplete: 'postal-code',
      required: 'shown',
    }),
  ],
  calls: recordCalls(
    myContactsActionExecute,
    { read: 'get_userPersonalContact', add: 'post_userPersonalAddress', change: 'put_userPersonalAddress' },
    (data) => personalContacts(data).addresses,
  ),
  // Personal contacts have an editor of their own, so this name has to stay distinct from theirs
  // although the section name is the same.
  open: (props) => open('MyContactsPersonalAddressEditContainer', props),
  events: { add: 'click_add_personal_address_details', edit: 'click_edit_personal_address_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  refusalTitle: 'common.error',
}

/**
 * Binds the description once, so whoever opens the editor supplies only the props of the record.
 */
export default function MyContactsPersonalAddressEditContainer(props: RecordProps) {
  return <RecordForm kind={personalAddressForm} {...props} />
}
