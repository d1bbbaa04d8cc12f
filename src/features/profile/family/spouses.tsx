/*
 * Describes a spouse as rows to read and as a form to fill in, with the calls that load and store
 * the record. One list of employment keys drives both sides, but the conditions differ: a row can
 * show because the company lists such a key, whereas the form's employer, designation and
 * occupation wait for the employment tick. Choosing a birth date also fills in the age, which
 * can't be typed. The open function leads to the edit screen, which passes its props to
 * RecordForm.
 */
import { myBeneficiariesActionExecute } from '../../../actions/myBeneficiaries'
import { flag } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { fullYears } from '../age'
import { choice } from '../fields/choice'
import { date } from '../fields/date'
import type { Values } from '../fields/Field'
import { fixedChoice } from '../fields/fixedChoice'
import { heading } from '../fields/heading'
import { readOnly } from '../fields/readOnly'
import { text } from '../fields/text'
import { tick } from '../fields/tick'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { Row, SectionKind } from '../sections/RecordSection'
import { isKnown, yesOrNo } from '../sections/values'

/**
 * Used as a group in three places: the rows' condition, the employment tick and the employment
 * heading. One listed key is enough for isEmployed, so if only 'spouses_details_designation' is
 * listed, the condition also holds for the employer and occupation rows, even when is_employed is
 * off. A new employment field needs its key here as well as on its own row and field.
 */
const EMPLOYMENT = ['spouses_details_employer', 'spouses_details_designation', 'spouses_details_occupation']

/** Where the company asks for employment by name, it shows for everybody. */
const isEmployed: Row['when'] = (_, { is_employed }, { listed }) =>
  flag(is_employed) || EMPLOYMENT.some((key) => listed.includes(key))

/**
 * Values come from the record in readable form, such as gender and birth_country, while the form
 * below uses gender_id and birth_country_id. Rows with isKnown test their own value; the last
 * three use isEmployed, which ignores the value and looks at the rest of the record.
 */
export const spouseSection: SectionKind = {
  section: 'spouses_details',
  title: 'profile.spouse_details',
  event: 'click_spouses_details',
  rows: [
    { title: 'profile.family_card.legal_name', keys: ['spouses_details_legal_name'], value: 'name' },
    { title: 'profile.family_card.relationship', keys: ['spouses_details_relationship'], value: 'relationship_type' },
    { title: 'profile.family_card.email', keys: ['spouses_details_email'], value: 'email' },
    { title: 'profile.family_card.contact_number', keys: ['spouses_details_contact_number'], value: 'contact_number' },
    { title: 'profile.family_card.national_id', keys: ['spouses_details_national_id'], value: 'id_number' },
    { title: 'profile.family_card.gender', keys: ['spouses_details_gender'], value: 'gender' },
    { title: 'profile.family_card.date_of_birth', keys: ['spouses_details_date_of_birth'], value: 'date_of_birth' },
    { title: 'profile.family_card.age', keys: ['spouses_details_age'], value: 'age' },
    { title: 'profile.family_card.birth_country', keys: ['spouses_details_country_of_birth'], value: 'birth_country' },
    { title: 'profile.family_card.citizenship', keys: ['spouses_details_citizenship'], value: 'nationality' },
    {
      title: 'profile.family_card.disabled',
      keys: ['spouses_details_disabled'],
      value: 'is_disabled',
      write: yesOrNo,
    },
    {
      title: 'profile.family_card.passport_number',
      keys: [],
      value: 'passport_number',
      when: isKnown,
    },
    {
      title: 'profile.family_card.country_of_issuance',
      keys: ['spouses_details_country_of_issuance'],
      value: 'country_of_issuance',
      when: isKnown,
    },
    {
      title: 'profile.family_card.income_tax_number',
      keys: ['spouses_details_income_tax_no.'],
      value: 'income_tax_number',
      when: isKnown,
    },
    {
      title: 'profile.family_card.income_tax_branch',
      keys: ['spouses_details_income_tax_branch'],
      value: 'income_tax_branch',
      when: isKnown,
    },
    { title: 'profile.family_card.epf_number', keys: [], value: 'epf_number', when: isKnown },
    { title: 'profile.family_card.old_ic', keys: [], value: 'old_ic_number', when: isKnown },
    {
      title: 'profile.family_card.employer',
      keys: ['spouses_details_employer'],
      value: 'employer_name',
      when: isEmployed,
    },
    {
      title: 'profile.family_card.occupation',
      keys: ['spouses_details_occupation'],
      value: 'occupation',
      when: isEmployed,
    },
    {
      title: 'profile.family_card.designation',
      keys: ['spouses_details_designation'],
      value: 'designation',
      when: isEmployed,
    },
  ],
  none: 'profile.family_card.no_spouse_details',
  editorTitle: 'profile.my_beneficiaries.spouse_details_edit',
}

/**
 * A function, not a constant, so that both names are translated when the form asks for the
 * entries. The ids are what the form's relationship_type_id refers to; the section's row shows
 * relationship_type from the record and doesn't use this list.
 */
const relationships = () => [
  { id: 1, name: t('profile.my_spouse.husband') },
  { id: 2, name: t('profile.my_spouse.wife') },
]

/**
 * Tests the form's current value, unlike isEmployed, which reads the stored record through flag.
 * Only the boolean true passes: a value of 1, 'true' or undefined would keep the employment
 * heading and its three fields hidden. The company's list plays no part here, so ticking or
 * clearing is_employed alone switches the group.
 */
const employed = ({ is_employed }: Values) => is_employed === true

/**
 * Fields that govern others stand before them: the birth date before the age, use_old_ic before
 * the old number, is_employed before the employment group. A new spouse starts from a record with
 * an empty string as id. As the description has no newTitle, the edit title is the only one given
 * here. The upper limit for the birth date is the function todaysDate itself, so the current day
 * isn't fixed when the module loads.
 */
export const spouseForm: FormKind = {
  section: 'spouses_details',
  title: 'profile.my_beneficiaries.spouse_details_edit',
  isUnmarked: true,
  fields: [
    text('name', {
      title: 'profile.family_card.legal_name',
      placeholder: 'profile.family_card.legal_name_eg',
      keys: ['spouses_details_legal_name'],
      required: 'shown',
    }),
    fixedChoice('relationship_type_id', {
      title: 'profile.family_card.relationship',
      placeholder: 'profile.family_card.relationship_select',
      keys: ['spouses_details_relationship'],
      required: 'shown',
      entries: relationships,
    }),
    text('email', {
      title: 'profile.family_card.email',
      placeholder: 'profile.family_card.email_eg',
      keys: ['spouses_details_email'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
    }),
    text('contact_number', {
      title: 'profile.family_card.contact_number',
      placeholder: 'profile.family_card.contact_num_eg',
      keys: ['spouses_details_contact_number'],
      keyboardType: 'phone-pad',
    }),
    choice('gender_id', {
      title: 'profile.family_card.gender',
      placeholder: 'profile.family_card.gender_select',
      keys: ['spouses_details_gender'],
      required: 'shown',
      list: 'genders',
    }),
    date('date_of_birth', {
      title: 'profile.family_card.date_of_birth',
      placeholder: 'profile.family_card.date_of_birth_label',
      keys: ['spouses_details_date_of_birth'],
      required: 'shown',
      max: todaysDate,
      // Returns values for other fields by name, so the key must stay equal to the name of the
      // readOnly field below. Here todaysDate is called, since the age needs an actual day to
      // count to. The number of years is turned into a string: 34 is put into the form as '34'.
      brings: (day) => ({ age: String(fullYears(day, todaysDate())) }),
    }),
    readOnly('age', { title: 'profile.family_card.age', keys: ['spouses_details_age'] }),
    text('id_number', {
      title: 'profile.family_card.national_id',
      placeholder: 'profile.family_card.national_id_label',
      keys: ['spouses_details_national_id'],
    }),
    choice('birth_country_id', {
      title: 'profile.family_card.birth_country',
      placeholder: 'profile.family_card.country_select',
      keys: ['spouses_details_country_of_birth'],
      list: 'countries',
    }),
    choice('nationality_id', {
      title: 'profile.family_card.citizenship',
      placeholder: 'profile.family_card.nationality_select',
      keys: ['spouses_details_citizenship'],
      list: 'nationalities',
    }),
    text('passport_number', {
      title: 'profile.family_card.passport_number',
      placeholder: 'profile.family_card.passport_number_label',
      keys: [],
    }),
    choice('country_of_issuance_id', {
      title: 'profile.family_card.country_of_issuance',
      placeholder: 'profile.family_card.issuance_country_select',
      keys: ['spouses_details_country_of_issuance'],
      sentAs: 'country_of_issuance',
      list: 'countries',
    }),
    text('epf_number', {
      title: 'profile.family_card.epf_num_optional',
      placeholder: 'profile.family_card.epf_num_label',
      keys: [],
    }),
    text('income_tax_number', {
      title: 'profile.family_card.income_tax_number',
      placeholder: 'profile.family_card.tax_num_label',
      keys: ['spouses_details_income_tax_no.'],
    }),
    choice('income_tax_branch_id', {
      title: 'profile.family_card.income_tax_branch',
      placeholder: 'profile.family_card.income_tax_select',
      keys: ['spouses_details_income_tax_branch'],
      list: 'taxBranches',
    }),
    tick('use_old_ic', { title: 'profile.family_card.old_id_card', keys: [] }),
    text('old_ic_number', {
      title: 'profile.family_card.old_ic_num',
      placeholder: 'profile.family_card.old_ic_num_label',
      keys: [],
      // Depends on another form value, not on the stored number, so a spouse with an old number
      // but without the tick doesn't get this field. As with employed, nothing but true counts as
      // ticked.
      when: ({ use_old_ic }) => use_old_ic === true,
    }),
    tick('is_disabled', { title: 'profile.family_card.disabled', keys: ['spouses_details_disabled'] }),
    tick('is_employed', { title: 'profile.family_card.is_employed', keys: EMPLOYMENT }),
    heading('employment', { title: 'profile.family_card.spouse_employment', keys: EMPLOYMENT, when: employed }),
    text('employer_name', {
      title: 'profile.family_card.employer_name',
      placeholder: 'profile.family_card.employer_name',
      keys: ['spouses_details_employer'],
      when: employed,
      required: 'shown',
    }),
    text('designation', {
      title: 'profile.family_card.designation',
      placeholder: 'profile.family_card.spouse_designation_label',
      keys: ['spouses_details_designation'],
      when: employed,
      required: 'shown',
    }),
    text('occupation', {
      title: 'profile.family_card.occupation',
      placeholder: 'profile.family_card.spouse_occupation_label',
      keys: ['spouses_details_occupation'],
      when: employed,
      required: 'shown',
    }),
  ],
  calls: recordCalls(myBeneficiariesActionExecute, {
    read: 'get_userSpousesInfo',
    add: 'post_userSpouseInfo',
    change: 'put_userSpouseInfo',
  }),
  newRecord: { id: '' },
  // Hands the form's props to the screen unchanged. The string names the screen, so it doesn't
  // follow when the function below is renamed.
  open: (props) => open('MySpouseEditContainer', props),
  events: { add: 'click_add_spouses_details', edit: 'click_edit_spouses_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  leavesUnasked: true,
  refusalTitle: 'common.oops',
}

/**
 * Ties the screen to spouseForm; which record is edited, and how, comes from the props alone.
 */
export default function MySpouseEditContainer(props: RecordProps) {
  return <RecordForm kind={spouseForm} {...props} />
}
