/*
 * Describes identity cards twice: as rows for reading, and as a form for adding and changing. Both
 * give the national card special treatment, since it has neither an expiry date nor an issuer. In
 * the form, the chosen type decides whether those two are shown and sent, and choosing the
 * national card also empties them.
 */
import { myDetailsActionExecute } from '../../../actions/myDetails'
import { isSame } from '../../../api/byValue'
import { number } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { choice } from '../fields/choice'
import { entryFrom } from '../fields/choiceField'
import { date } from '../fields/date'
import type { Values } from '../fields/Field'
import { text } from '../fields/text'
import { type FormKind, recordCalls } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { Row, SectionKind } from '../sections/RecordSection'
import { writeDate } from '../sections/values'
import type { StoredRecord } from '../StoredRecord'

/** The national identity card, which has a number and nothing else. */
const NATIONAL_ID = 1

/**
 * Rows with this condition need a value and a type other than the national card. An issuer on a
 * record with type_id 2 is shown; with type_id 1 it stays hidden even when the record has one.
 */
const isKnownOfOther: Row['when'] = (value, { type_id }) => Boolean(value) && number(type_id) !== NATIONAL_ID

export const identificationSection: SectionKind = {
  section: 'identification_info',
  title: 'profile.profile_details.identification_info',
  event: 'click_identification_info',
  rows: [
    { title: 'profile.identification_info.type', keys: ['identification_info_type'], value: 'type' },
    { title: 'profile.identification_info.id_number', keys: ['identification_info_id_number'], value: 'id_number' },
    {
      title: 'profile.identification_info.expiry_date',
      keys: ['identification_info_expiry_date'],
      value: 'date_of_expiry',
      write: writeDate,
      when: isKnownOfOther,
    },
    {
      title: 'profile.identification_info.isssued_by',
      keys: ['identification_info_issued_by'],
      value: 'issued_by',
      when: isKnownOfOther,
    },
  ],
  none: 'profile.family_card.no_record',
  editorTitle: 'profile.identification_info.identification_info_title',
}

/**
 * In the form the type is held as a chosen entry, so its id is taken out before comparing, unlike
 * the plain type_id of a stored record above. The expiry date and the issuer use this both for
 * showing and for sending, so that a hidden one isn't sent.
 */
const isOther = ({ type_id }: Values) => !isSame(entryFrom(type_id)?.id, NATIONAL_ID)

export const identificationForm: FormKind = {
  section: 'identification_info',
  title: 'profile.identification_info.identification_info_title',
  fields: [
    choice('type_id', {
      title: 'profile.identification_info.type',
      keys: ['identification_info_type'],
      sentAs: 'identification_type_id',
      nameIn: 'type',
      list: 'identificationTypes',
      // A function, so that the name is translated when the list is needed and not when the module
      // loads.
      first: () => ({ id: NATIONAL_ID, name: t('profile.identification_info.national_id') }),
      // Choosing the national card blanks what was entered for another type. Any other type brings
      // nothing, so going from one of those to another keeps the date and the issuer.
      brings: ({ id }): Values => (isSame(id, NATIONAL_ID) ? { date_of_expiry: '', issued_by: '' } : {}),
    }),
    text('id_number', {
      title: 'profile.identification_info.id_number',
      placeholder: 'profile.identification_info.id_number_label',
      keys: ['identification_info_id_number'],
      neededToAdd: true,
      required: 'shown',
      missing: 'alert.profile.id_num_err',
      // The first character decides, and it must be an unaccented letter or a digit: "A12-3"
      // passes, "-12" doesn't.
      fault: (value) => (/^[a-z\d]/i.test(value) ? undefined : 'alert.profile.valid_id_num'),
    }),
    date('date_of_expiry', {
      title: 'profile.identification_info.expiry_date',
      placeholder: 'profile.identification_info.expiry_date_label',
      when: isOther,
      isSent: isOther,
      required: 'shown',
      missing: 'alert.profile.expiry_date_err',
      // A card that expires today is still accepted; only an earlier day is refused.
      refusal: (day) => (day < todaysDate() ? 'alert.profile.expiry_date_greater_err' : undefined),
    }),
    text('issued_by', {
      title: 'profile.identification_info.isssued_by',
      placeholder: 'profile.identification_info.isssued_by_label',
      when: isOther,
      isSent: isOther,
      required: 'shown',
      missing: 'alert.profile.issued_by_err',
    }),
  ],
  calls: recordCalls(myDetailsActionExecute, {
    read: 'get_userIdentificationInfo',
    add: 'post_userIdentificationInfo',
    change: 'put_userIdentificationInfo',
  }),
  // The record travels as id_data, the name under which the screen expects it.
  open: ({ update_type, data }) => open('ProfileEditIdentification', { update_type, id_data: data }),
  events: { add: 'click_add_identification_info', edit: 'click_edit_identification_info' },
  leaveQuestion: 'profile.discard_changes_alert',
}

interface Props {
  update_type?: string
  id_data?: StoredRecord
}

/**
 * Passes on both parameters just as open has set them.
 */
export default function ProfileEditIdentification({ update_type, id_data }: Props) {
  return <RecordForm kind={identificationForm} update_type={update_type} data={id_data} />
}
