/*
 * Describes the user's personal details as rows for reading and as a form for changing them, and
 * opens that form. The age is derived from the date of birth in both, and the labels for the
 * bumiputera status come from one function in both. After saving, a new name is also carried into
 * the store and the stored login.
 */
import { myDetailsActionExecute } from '../../../actions/myDetails'
import { day, number, text as textOf } from '../../../api/readers'
import { useAppDispatch } from '../../../api/useCall'
import { bugsnagNotify } from '../../../platform/crashReports'
import { open } from '../../../platform/navigation'
import { storage } from '../../../platform/storage'
import { todaysDate } from '../../../ui/calendarDates'
import { bumiputeraStatus } from '../../../ui/statusLabels'
import { validateName } from '../../../ui/validators'
import { ageText, fullYears } from '../age'
import { choice } from '../fields/choice'
import { date } from '../fields/date'
import type { Values } from '../fields/Field'
import { fixedChoice } from '../fields/fixedChoice'
import { placeFields } from '../fields/placeFields'
import { readOnly } from '../fields/readOnly'
import { text } from '../fields/text'
import { type FormKind, recordCalls } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { orNone, writeDate } from '../sections/values'
import type { Contents } from '../StoredRecord'

/**
 * Works the age out from the birthday and today's date, so it needs no age from the server.
 * Without a readable birthday the result is empty.
 */
function ageOf({ date_of_birth }: Contents): string {
  const birthday = day(date_of_birth)
  return birthday && ageText(birthday, todaysDate())
}

/**
 * Both ids are real answers, 0 as much as 1, so neither may be treated as missing. Being a
 * function, it asks for the labels only when they are needed.
 */
const yesOrNo = () => [0, 1].map((id) => ({ id, name: textOf(bumiputeraStatus(id)) }))

/**
 * A value is either the name of a property or a function of the whole record, as for the age and
 * the city. Where a row has a write function, that turns the value into what is shown.
 */
export const personalInfoSection: SectionKind = {
  section: 'personal_info',
  title: 'profile.profile_details.personal_info',
  event: 'click_personal_info',
  rows: [
    { title: 'profile.profile_details.title', keys: ['title'], value: 'title' },
    { title: 'profile.profile_details.name', keys: ['name'], value: 'name' },
    {
      title: 'profile.profile_details.preferred_name',
      keys: ['preferred_name'],
      value: 'preferred_name',
      write: orNone,
    },
    { title: 'profile.profile_details.gender', keys: ['gender'], value: 'gender' },
    {
      title: 'profile.profile_details.date_of_birth',
      keys: ['date_of_birth'],
      value: 'date_of_birth',
      write: writeDate,
    },
    { title: 'profile.profile_details.age', keys: ['age'], value: ageOf, write: orNone },
    { title: 'profile.profile_details.country_of_birth', keys: ['country_of_birth'], value: 'birth_country' },
    { title: 'profile.profile_details.state_of_birth', keys: ['state_of_birth'], value: 'birth_state' },
    {
      title: 'profile.profile_details.city_of_birth',
      keys: ['city_of_birth'],
      // A district that is null or undefined gives way to the state, so the row can repeat the one
      // above it. An empty text is no such gap and stays.
      value: ({ birth_district, birth_state }) => birth_district ?? birth_state,
    },
    { title: 'profile.profile_details.marital_status', keys: ['marital_status'], value: 'marital_status' },
    { title: 'profile.profile_details.race_ethnicity', keys: ['race_ethnicity'], value: 'ethnic' },
    { title: 'profile.profile_details.religion', keys: ['religion'], value: 'religion' },
    {
      title: 'profile.profile_details.primary_citizenship',
      keys: ['primary_citizenship'],
      value: 'primary_nationality',
    },
    {
      title: 'profile.profile_details.bumiputera_status',
      keys: ['bumiputera_status'],
      value: 'bumiputera_status',
      // Made a number first, so that the label is looked up by the same kind of id as in yesOrNo.
      write: (status) => bumiputeraStatus(number(status)),
    },
  ],
  none: 'profile.family_card.no_record',
  hasCustomFields: true,
}

/**
 * Several fields go by one name in the form and by another when sent: birth_country_id becomes
 * country_id, and primary_nationality_id becomes nationality_id. Renaming the first must leave the
 * second alone. The name is compared with the stored one exactly as typed, but validated without
 * the spaces around it. There is one record to change and none to add, hence the calls for reading
 * and changing alone.
 */
export const personalInfoForm: FormKind = {
  section: 'personal_info',
  title: 'profile.profile_details.edit_personal_info',
  fields: [
    choice('title_id', {
      title: 'profile.profile_details.title',
      placeholder: 'profile.profile_details.title_label',
      keys: ['title'],
      required: 'shown',
      list: 'titles',
    }),
    text('name', {
      title: 'profile.profile_details.name',
      placeholder: 'profile.profile_details.full_name_label',
      keys: ['name'],
      autoComplete: 'name',
      required: 'shown',
      // A name that the company has written itself must not keep the user from changing anything else.
      fault: (value, { stored, isListed }) =>
        isListed && value !== stored && !validateName(value.trim()) ? 'alert.profile.valid_name_err' : undefined,
    }),
    text('preferred_name', {
      title: 'profile.profile_details.preferred_name',
      placeholder: 'profile.profile_details.preferred_name_label',
      keys: ['preferred_name'],
      required: 'shown',
      maxLength: 20,
    }),
    choice('gender_id', {
      title: 'profile.profile_details.gender',
      placeholder: 'profile.profile_details.gender_label',
      keys: ['gender'],
      required: 'shown',
      list: 'genders',
    }),
    date('date_of_birth', {
      title: 'profile.profile_details.date_of_birth',
      placeholder: 'profile.profile_details.date_of_birth_label',
      keys: ['date_of_birth'],
      required: 'shown',
      // Today is still accepted as a birthday; a later day is refused.
      refusal: (day) => (day > todaysDate() ? 'alert.profile.dob_greater_err' : undefined),
      // A newly chosen birthday updates the read-only age beside it, which would otherwise still
      // show that of the old one. 34 full years give "34", while 0 gives an empty text instead of
      // "0".
      brings: (day) => ({ age: String(fullYears(day, todaysDate()) || '') }),
    }),
    readOnly('age', { title: 'profile.profile_details.age', keys: ['age'], read: ageOf }),
    ...placeFields({
      country: {
        name: 'birth_country_id',
        sentAs: 'country_id',
        title: 'profile.profile_details.country_of_birth',
        placeholder: 'profile.profile_details.country_label',
        keys: ['country_of_birth'],
        required: 'shown',
      },
      state: {
        name: 'birth_state_id',
        sentAs: 'state_id',
        title: 'profile.profile_details.state_of_birth',
        placeholder: 'profile.profile_details.state_label',
        keys: ['state_of_birth'],
        required: 'shown',
      },
      city: {
        name: 'birth_district_id',
        sentAs: 'city_id',
        title: 'profile.profile_details.city_of_birth',
        placeholder: 'profile.profile_details.city_label',
        keys: ['city_of_birth'],
        required: 'shown',
      },
    }),
    choice('marital_status_id', {
      title: 'profile.profile_details.marital_status',
      placeholder: 'profile.profile_details.maritial_status_label',
      keys: ['marital_status'],
      required: 'shown',
      list: 'maritalStatuses',
    }),
    choice('ethnic_id', {
      title: 'profile.profile_details.race_ethnicity',
      placeholder: 'profile.profile_details.ethnicity_label',
      keys: ['race_ethnicity'],
      required: 'shown',
      list: 'ethnicGroups',
    }),
    choice('religion_id', {
      title: 'profile.profile_details.religion',
      placeholder: 'profile.profile_details.religion_label',
      keys: ['religion'],
      required: 'shown',
      list: 'religions',
    }),
    choice('primary_nationality_id', {
      title: 'profile.profile_details.primary_citizenship',
      placeholder: 'profile.profile_details.citizenship_label',
      keys: ['primary_citizenship'],
      required: 'shown',
      sentAs: 'nationality_id',
      list: 'nationalities',
    }),
    fixedChoice('bumiputera_status', {
      title: 'profile.profile_details.bumiputera_status',
      placeholder: 'profile.profile_details.bumiputera_status_label',
      keys: ['bumiputera_status'],
      required: 'shown',
      entries: yesOrNo,
    }),
  ],
  calls: recordCalls(myDetailsActionExecute, { read: 'get_userPersonalInfo', change: 'put_userPersonalInfo' }),
  isSingle: true,
  none: 'profile.family_card.no_record',
  hasCustomFields: true,
  // Needs no parameters, as there is only the one record.
  open: () => open('ProfileDetailsEditContainer'),
  events: { edit: 'click_edit_personal_info_details' },
  leaveQuestion: 'profile.discard_changes_alert',
  tellsPlainly: true,
}

export default function ProfileDetailsEditContainer() {
  const dispatch = useAppDispatch()

  /** The helpdesk knows the user's own comments by the name. */
  function rename(changes: Values) {
    // A name that is empty once trimmed ends it here, so that saving other fields can't blank the
    // known one. " Ann " is passed on as "Ann".
    const name = textOf(changes.name).trim()
    if (!name) return
    // The store comes first, so that the running app has the name even if writing it to storage
    // fails.
    dispatch({ type: 'USER_RENAMED', name })
    // Only the name is replaced, and where no account is stored none is made up. The write isn't
    // waited for, so its failure is reported from here and doesn't reach the form.
    storage.change('account_login', (account) => account && { ...account, name }).catch(bugsnagNotify)
  }
  // The renaming hangs on the form's onSaved and not on its edits, so a name that is typed and
  // then discarded changes nothing elsewhere.
  return <RecordForm kind={personalInfoForm} onSaved={rename} />
}
