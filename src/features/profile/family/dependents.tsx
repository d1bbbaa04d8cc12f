/*
 * Describes a dependent as rows to read and as a form to fill in, with extra parts for students.
 * In the rows, study details depend on the employment status text of the stored record; in the
 * form, they depend on the employment status chosen at that moment. The fixed choices come from
 * lists of ids and text keys declared here, and the student id links the status list to the
 * education heading, both study dates and the institution type. Loading and storing go through
 * myBeneficiariesActionExecute.
 */
import { myBeneficiariesActionExecute } from '../../../actions/myBeneficiaries'
import { isSame } from '../../../api/byValue'
import { number } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { t, type TextKey } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { choice } from '../fields/choice'
import { entryFrom } from '../fields/choiceField'
import { date } from '../fields/date'
import type { Field, FieldRules, Values } from '../fields/Field'
import { fixedChoice } from '../fields/fixedChoice'
import { heading } from '../fields/heading'
import { text } from '../fields/text'
import { tick } from '../fields/tick'
import { type FormKind, recordCalls, type RecordProps } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { Row, SectionKind } from '../sections/RecordSection'
import { isKnown, yesOrNo } from '../sections/values'

/**
 * Compares with the status text in the record, not with an id, and the match is exact: 'student'
 * in lower case would fail. An empty value hides the row in either case. With showsAll, a start
 * date left on the record of an employed dependent still shows; without it, only a student's does.
 */
const ofStudent: Row['when'] = (value, { employment_status }, { showsAll }) =>
  Boolean(value) && (showsAll || employment_status === 'Student')

/**
 * The three study rows at the end have no keys and rely on ofStudent alone. The passport rows do
 * have keys but also use isKnown to decide on their value.
 */
export const dependentSection: SectionKind = {
  section: 'dependents_details',
  title: 'profile.dependent_details',
  event: 'click_dependents_details',
  rows: [
    { title: 'profile.family_card.legal_name', keys: ['dependents_details_legal_name'], value: 'name' },
    {
      title: 'profile.family_card.relationship',
      keys: ['dependents_details_relationship'],
      value: 'relationship_type',
    },
    { title: 'profile.family_card.email', keys: ['dependents_details_email'], value: 'email' },
    {
      title: 'profile.family_card.contact_number',
      keys: ['dependents_details_contact_number'],
      value: 'contact_number',
    },
    { title: 'profile.family_card.national_id', keys: ['dependents_details_national_id'], value: 'id_number' },
    { title: 'profile.family_card.gender', keys: ['dependents_details_gender'], value: 'gender' },
    { title: 'profile.family_card.date_of_birth', keys: ['dependents_details_date_of_birth'], value: 'date_of_birth' },
    { title: 'profile.family_card.age', keys: ['dependents_details_age'], value: 'age' },
    {
      title: 'profile.family_card.marital_status',
      keys: ['dependents_details_marital_status'],
      value: 'marital_status',
    },
    {
      title: 'profile.family_card.birth_country',
      keys: ['dependents_details_country_of_birth'],
      value: 'birth_country',
    },
    { title: 'profile.family_card.citizenship', keys: ['dependents_details_citizenship'], value: 'nationality' },
    {
      title: 'profile.family_card.disabled',
      keys: ['dependents_details_disabled'],
      value: 'is_disabled',
      write: yesOrNo,
    },
    {
      title: 'profile.family_card.passport_number',
      keys: ['dependents_details_passport_number'],
      value: 'passport_number',
      when: isKnown,
    },
    {
      title: 'profile.family_card.country_of_issuance',
      keys: ['dependents_details_country_of_issuance'],
      value: 'country_of_issuance',
      when: isKnown,
    },
    {
      title: 'profile.family_card.employment_status',
      keys: ['dependents_details_employment_status'],
      value: 'employment_status',
    },
    { title: 'profile.family_card.student_start_date', value: 'start_date', when: ofStudent },
    { title: 'profile.family_card.student_end_date', value: 'end_date', when: ofStudent },
    { title: 'profile.family_card.institution_type', value: 'institution_type', when: ofStudent },
  ],
  none: 'profile.family_card.no_dependent_details',
  editorTitle: 'profile.my_beneficiaries.dependent_details_edit',
}

/**
 * Makes a list function from pairs of id and text key. Calling entries only stores the pairs; t
 * runs when the returned function is called, so the names aren't fixed at load. For example, [1,
 * 'profile.my_dependent.parent'] becomes { id: 1, name: the translated text }. The order of the
 * pairs is the order of the list.
 */
const entries =
  (...names: [id: number, title: TextKey][]) =>
  () =>
    names.map(([id, title]) => ({ id, name: t(title) }))

const relationships = entries([1, 'profile.my_dependent.parent'], [2, 'profile.my_dependent.child'])
const maritalStatuses = entries(
  [1, 'profile.my_dependent.single'],
  [2, 'profile.my_dependent.married'],
  [3, 'profile.my_dependent.separated'],
  [4, 'profile.my_dependent.divorced'],
  [5, 'profile.my_dependent.widowed'],
)
/**
 * Shared by the list below, isStudent and studyDate, so that the status offered and the status
 * tested can't drift apart.
 */
const STUDENT = 2
/**
 * The ids go 1, 2, 4, 5. They are written out because a position in the list doesn't give the id:
 * the third entry has id 4.
 */
const employmentStatuses = entries(
  [1, 'profile.my_dependent.employed'],
  [STUDENT, 'profile.my_dependent.student'],
  [4, 'profile.my_dependent.unemployed'],
  [5, 'profile.my_dependent.not_applicable'],
)
const institutionTypes = entries(
  [1, 'profile.my_dependent.primary_school'],
  [2, 'profile.my_dependent.secondary_school'],
  [3, 'profile.my_dependent.vocational_school'],
  [4, 'profile.my_dependent.course'],
  [5, 'profile.my_dependent.university'],
)

/**
 * These three keys are named because each is used twice: once on its own field and once in
 * asksEducation, which looks for them in the company's list. They must match the listed strings
 * letter for letter.
 */
const START = 'dependents_details_student_start_date'
const END = 'dependents_details_student_end_date'
const INSTITUTION = 'dependents_details_instituition_type'

/**
 * Works on the form's current values, where the status is first passed through entryFrom to get at
 * its id. The optional chaining covers a status not chosen yet: undefined is then compared with 2.
 */
const isStudent = ({ employment_status_id }: Values) => isSame(entryFrom(employment_status_id)?.id, STUDENT)
/** A company that shows all fields doesn't ask for an education by that. */
const asksEducation: FieldRules['when'] = (values, { listed }) =>
  isStudent(values) && [START, END, INSTITUTION].some((key) => listed.includes(key))

/** The dates of somebody who doesn't study any more stay in the form only. */
function studyDate(name: string, title: TextKey, key: string): Field {
  // The ordinary date field is built first and kept, because the begin below still calls its
  // begin. In the returned object the spread has to come before begin and send, or the field's own
  // versions would replace them.
  const field = date(name, { title, keys: [key], unmarked: true, when: asksEducation })
  return {
    ...field,
    // Decides by the stored record, since the form has no values yet when a field begins. A record
    // with status 2 starts with its stored date; one with status 1, or no record at all, starts
    // with an empty string.
    begin: (record) => (number(record?.employment_status_id) === STUDENT ? field.begin(record) : ''),
    // Decides by the form's current status, which may have changed since begin. A student with a
    // chosen date sends that date, a student with an empty one sends null, and a status of 1 sends
    // null even if a date is still held in the form. The name is always present in the result, so
    // the stored date is answered with null and not just left out.
    send: (value, values) => ({ [name]: (isStudent(values) && value) || null }),
  }
}

/**
 * The order of the fields puts employment status before the education group that depends on it.
 * The heading, both dates and the institution type share asksEducation, so they appear and vanish
 * together: one listed key out of the three is enough for that condition, provided the status is
 * student. The issuing country is held as country_of_issuance_id but has country_of_issuance as
 * its sentAs name, so a search for one name misses the other.
 */
export const dependentForm: FormKind = {
  section: 'dependents_details',
  title: 'profile.my_beneficiaries.dependent_details_edit',
  newTitle: 'profile.my_beneficiaries.dependent_details_add',
  fields: [
    text('name', {
      title: 'profile.family_card.legal_name',
      placeholder: 'profile.family_card.legal_name_eg',
      keys: ['dependents_details_legal_name'],
      required: 'shown',
    }),
    fixedChoice('relationship_type_id', {
      title: 'profile.family_card.relationship',
      placeholder: 'profile.family_card.relationship_select',
      keys: ['dependents_details_relationship'],
      required: 'shown',
      entries: relationships,
    }),
    text('email', {
      title: 'profile.family_card.email',
      placeholder: 'profile.family_card.email_eg',
      keys: ['dependents_details_email'],
      keyboardType: 'email-address',
      autoCapitalize: 'none',
    }),
    text('contact_number', {
      title: 'profile.family_card.contact_number',
      placeholder: 'profile.family_card.contact_num_eg',
      keys: ['dependents_details_contact_number'],
      keyboardType: 'phone-pad',
    }),
    choice('gender_id', {
      title: 'profile.family_card.gender',
      placeholder: 'profile.family_card.gender_select',
      keys: ['dependents_details_gender'],
      required: 'shown',
      list: 'genders',
    }),
    date('date_of_birth', {
      title: 'profile.family_card.date_of_birth_label',
      keys: ['dependents_details_date_of_birth'],
      required: 'shown',
      max: todaysDate,
    }),
    text('id_number', {
      title: 'profile.family_card.national_id',
      placeholder: 'profile.family_card.national_id_label',
      keys: ['dependents_details_national_id'],
    }),
    fixedChoice('marital_status_id', {
      title: 'profile.family_card.marital_status',
      keys: ['dependents_details_marital_status'],
      entries: maritalStatuses,
    }),
    choice('birth_country_id', {
      title: 'profile.family_card.birth_country',
      placeholder: 'profile.family_card.country_select',
      keys: ['dependents_details_country_of_birth'],
      list: 'countries',
    }),
    choice('nationality_id', {
      title: 'profile.family_card.citizenship',
      placeholder: 'profile.family_card.citizenship_select',
      keys: ['dependents_details_citizenship'],
      list: 'nationalities',
    }),
    text('passport_number', {
      title: 'profile.family_card.passport_number',
      placeholder: 'profile.family_card.passport_number_label',
      keys: ['dependents_details_passport_number'],
    }),
    choice('country_of_issuance_id', {
      title: 'profile.family_card.country_of_issuance',
      placeholder: 'profile.family_card.issuance_country_select',
      keys: ['dependents_details_country_of_issuance'],
      sentAs: 'country_of_issuance',
      list: 'countries',
    }),
    tick('is_disabled', { title: 'profile.family_card.disabled', keys: ['dependents_details_disabled'] }),
    fixedChoice('employment_status_id', {
      title: 'profile.family_card.employment_status',
      placeholder: 'profile.family_card.employment_status_select',
      keys: ['dependents_details_employment_status'],
      unmarked: true,
      required: 'shown',
      entries: employmentStatuses,
    }),
    heading('education', { title: 'profile.family_card.dependent_education', when: asksEducation }),
    studyDate('start_date', 'common.start_date_label', START),
    studyDate('end_date', 'common.end_date_label', END),
    fixedChoice('institution_type_id', {
      title: 'profile.family_card.institution_type',
      placeholder: 'profile.family_card.institution_type_select',
      keys: [INSTITUTION],
      unmarked: true,
      when: asksEducation,
      entries: institutionTypes,
    }),
  ],
  calls: recordCalls(myBeneficiariesActionExecute, {
    read: 'get_userDependantsInfo',
    add: 'post_userDependantsInfo',
    change: 'put_userDependantsInfo',
  }),
  newRecord: { id: '' },
  // The screen is chosen by this string; renaming the function below doesn't change it.
  open: (props) => open('MyDependentEditContainer', props),
  events: { add: 'click_add_dependents_details', edit: 'click_edit_dependents_details' },
  leaveQuestion: 'profile.family_card.changes_alert',
  leavesUnasked: true,
  refusalTitle: 'common.oops',
}

/**
 * Any props go to RecordForm after kind, so a kind among them would win; RecordProps is what
 * callers are meant to pass.
 */
export default function MyDependentEditContainer(props: RecordProps) {
  return <RecordForm kind={dependentForm} {...props} />
}
