/*
 * Describes a beneficiary as rows to read and as a form to fill in, with the calls that load and
 * store it. The rows take readable values from the record, such as relationship_type, while the
 * form works on the ids beside them, such as relationship_type_id. Company field keys tie a row to
 * its form field, so a key has to be spelled alike in both. The form's open function starts the
 * edit screen, which passes its props to RecordForm with this form's description.
 */
import { myBeneficiariesActionExecute } from '../../../actions/myBeneficiaries'
import { open } from '../../../platform/navigation'
import { todaysDate } from '../../../ui/calendarDates'
import { validateEmail } from '../../../ui/validators'
import { choice } from '../fields/choice'
import { date } from '../fields/date'
import { text } from '../fields/text'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'

/**
 * The age is a row only: the form below has no field for it. Nationality is the reverse, a form
 * field without a row here.
 */
export const beneficiarySection: SectionKind = {
  section: 'beneficiaries_details',
  title: 'profile.beneficiary_details',
  event: 'click_beneficiaries_details',
  rows: [
    { title: 'profile.family_card.legal_name', keys: ['beneficiaries_details_legal_name'], value: 'name' },
    {
      title: 'profile.family_card.relationship',
      keys: ['beneficiaries_details_relationship'],
      value: 'relationship_type',
    },
    { title: 'profile.family_card.national_id', keys: ['beneficiaries_details_national_id'], value: 'id_number' },
    { title: 'profile.family_card.gender', keys: ['beneficiaries_details_gender'], value: 'gender' },
    {
      title: 'profile.family_card.date_of_birth',
      keys: ['beneficiaries_details_date_of_birth'],
      value: 'date_of_birth',
    },
    { title: 'profile.family_card.age', keys: ['beneficiaries_details_age'], value: 'age' },
    { title: 'profile.family_card.email', keys: ['beneficiaries_details_email'], value: 'email' },
    {
      title: 'profile.family_card.contact_number',
      keys: ['beneficiaries_details_contact_number'],
      value: 'contact_number',
    },
  ],
  none: 'profile.family_card.no_beneficiary_details',
  editorTitle: 'profile.my_beneficiaries.beneficiary_details_edit',
}

/**
 * Titles differ for adding and editing, and a new beneficiary starts from newRecord, whose id is
 * an empty string. The birth date's limit is passed as the function todaysDate, not as its result,
 * so it isn't fixed to the day on which the module was loaded.
 */
export const beneficiaryForm: FormKind = {
  section: 'beneficiaries_details',
  title: 'profile.my_beneficiaries.beneficiary_details_edit',
  newTitle: 'profile.my_beneficiaries.beneficiary_details_add',
  isUnmarked: true,
  fields: [
    text('name', {
      title: 'profile.family_card.legal_name',
      placeholder: 'profile.family_card.legal_name_eg',
      keys: ['beneficiaries_details_legal_name'],
      required: 'shown',
    }),
    choice('relationship_type_id', {
      title: 'profile.family_card.relationship',
      placeholder: 'profile.family_card.relationship_select',
      keys: ['beneficiaries_details_relationship'],
      required: 'shown',
      list: 'beneficiaryRelationships',
    }),
    choice('gender_id', {
      title: 'profile.family_card.gender',
      placeholder: 'common.please_select',
      keys: ['beneficiaries_details_gender'],
      required: 'shown',
      list: 'genders',
    }),
    text('id_number', {
      title: 'profile.family_card.national_id',
      placeholder: 'profile.family_card.national_id_label',
      keys: ['beneficiaries_details_national_id'],
      required: 'shown',
    }),
    choice('nationality_id', {
      title: 'profile.family_card.nationality',
      placeholder: 'profile.family_card.nationality_select',
      keys: [],
      list: 'nationalities',
    }),
    date('date_of_birth', {
      title: 'profile.family_card.date_of_birth_label',
      keys: ['beneficiaries_details_date_of_birth'],
      required: 'shown',
      max: todaysDate,
    }),
    text('email', {
      title: 'profile.family_card.email',
      placeholder: 'profile.family_card.email_eg',
      keys: ['beneficiaries_details_email'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
      required: 'shown',
      // A fault is a text key and undefined means there is none, so the validator's true has to be
      // turned round here.
      fault: (value) => (validateEmail(value) ? undefined : 'alert.profile.email_err'),
    }),
    text('contact_number', {
      title: 'profile.family_card.contact_number',
      placeholder: 'profile.family_card.contact_num_eg',
      keys: ['beneficiaries_details_contact_number'],
      keyboardType: 'phone-pad',
      required: 'shown',
      // Spaces at the ends don't count towards the nine characters: ' 12345678 ' trims to 8 and is
      // refused, while '012345678' has 9 and passes. Only the length is checked, so spaces inside,
      // a plus sign or letters count as characters too.
      fault: (value) => (value.trim().length < 9 ? 'alert.profile.contact_num_err' : undefined),
    }),
  ],
  calls: recordCalls(myBeneficiariesActionExecute, {
    read: 'get_userBeneficiariesInfo',
    add: 'post_userBeneficiaryInfo',
    change: 'put_userBeneficiaryInfo',
  }),
  newRecord: { id: '' },
  // The props go on as they are, because the screen takes the same RecordProps that the form hands
  // out.
  open: (props) => open('MyBeneficiaryEditContainer', props),
  events: { add: 'click_add_beneficiaries_details', edit: 'click_edit_beneficiaries_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  leavesUnasked: true,
  refusalTitle: 'common.oops',
}

export default function MyBeneficiaryEditContainer(props: RecordProps) {
  return <RecordForm kind={beneficiaryForm} {...props} />
}
