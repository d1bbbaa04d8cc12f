/*
 * Describes the six kinds of background record as data: their texts, their fields, how many rows a
 * card shows, and how to open their form. Two helpers build the date and choice fields that the
 * kinds share. Cards and forms read these descriptions, and openForm passes the record on to the
 * scene opened by name, under a prop name that differs per kind.
 */
import { open } from '../../../platform/navigation'
import { t, type TextKey } from '../../../texts/translator'
import { todaysDate } from '../../../ui/calendarDates'
import { fixedChoice } from '../form/choice'
import { date } from '../form/date'
import { picture } from '../form/picture'
import { text } from '../form/text'
import type { BackgroundKind } from './BackgroundKind'

/**
 * The title doubles as the placeholder. The function todaysDate is handed over uncalled, so the
 * day isn't fixed when this module loads.
 */
const day = (name: string, title: TextKey) => date(name, { title, placeholder: title, first: todaysDate })

/** One of a few texts, which a record holds as they are. The form begins with the first unless told otherwise. */
function oneOf(name: string, title: TextKey, texts: () => string[], first = 0) {
  // The texts are fetched on each call rather than at import, so translated ones follow the
  // translator's state at that time. As id and name are the same text, rewording a translation
  // changes the id as well.
  const entries = () => texts().map((one) => ({ id: one, name: one }))
  // The index counts from 0: with GRADES and first 4 the form begins with '5', and with ['4', '3']
  // and the default 0 it begins with '4'. An index past the end gives an empty choice instead of
  // undefined.
  return fixedChoice(name, { title, entries, first: () => entries()[first] ?? { id: '', name: '' } })
}

/**
 * A function, since oneOf expects one that returns the texts.
 */
const GRADES = () => ['1', '2', '3', '4', '5']

/**
 * The order of fields is the order of rows on a card and in the form. Here five rows stay visible
 * and six are folded, from institute_type to the attachment.
 */
export const educationHistory: BackgroundKind = {
  section: 'profile.my_background.education_history',
  title: 'profile.my_background.education_history',
  fields: [
    text('institute_name', { title: 'profile.my_background.institute_name' }),
    oneOf('country', 'profile.my_background.country', () => [t('profile.my_background.malaysia')]),
    text('field_of_study', { title: 'profile.my_background.field_of_study' }),
    day('first_year', 'profile.my_background.first_year'),
    day('last_year', 'profile.my_background.last_year'),
    oneOf('institute_type', 'profile.my_background.institute_type', () => [
      t('profile.my_background.university'),
      t('profile.my_background.college'),
    ]),
    oneOf('qualification_received', 'profile.my_background.qualification', () => [
      t('profile.my_background.degree'),
      t('profile.my_background.foundations'),
    ]),
    day('year_qualification_received', 'profile.my_background.qualification_year'),
    text('grade_average', { title: 'profile.my_background.grade_average', keyboardType: 'decimal-pad' }),
    text('description', { title: 'profile.my_background.description' }),
    picture('attachment', { title: 'common.attachment', nameKey: 'attachment_name' }),
  ],
  shownFirst: 5,
  // The parameter name becomes the name of the prop, so it has to match what the scene's component
  // takes. The same holds for the other kinds.
  openForm: (update_type, education_history_list) =>
    open('EducationHistoryEditContainer', { update_type, education_history_list }),
}

/**
 * The section text heads the group of cards, the title heads the form. Nine fields with shownFirst
 * 5 fold the last four, from responsibilities on.
 */
export const previousCareer: BackgroundKind = {
  section: 'profile.my_background.previous_career',
  title: 'profile.my_background.previous_career_list',
  fields: [
    text('company_name', { title: 'profile.my_background.company_name' }),
    text('location', { title: 'profile.my_background.location' }),
    text('job_title', { title: 'profile.my_background.job_title' }),
    day('start_date', 'common.start_date'),
    day('end_date', 'common.end_date'),
    text('responsibilities', { title: 'profile.my_background.responsibilities' }),
    text('achievements', { title: 'profile.my_background.achievements' }),
    text('starting_position', { title: 'profile.my_background.starting_position' }),
    text('last_position', { title: 'profile.my_background.last_position' }),
  ],
  shownFirst: 5,
  // Called with 'add' alone, this passes previous_career_list as undefined.
  openForm: (update_type, previous_career_list) =>
    open('PreviousCareerEditContainer', { update_type, previous_career_list }),
}

/**
 * The levels are listed from high to low, so a new record begins with '4'. Three of the four rows
 * stay visible, and the description is folded.
 */
export const skill: BackgroundKind = {
  section: 'profile.my_background.skills',
  title: 'profile.my_background.skill',
  fields: [
    oneOf('competency_level', 'profile.my_background.competency_level', () => ['4', '3']),
    text('certification', { title: 'profile.my_background.certification' }),
    day('year_certification', 'profile.my_background.year_of_certification'),
    text('description', { title: 'profile.my_background.description' }),
  ],
  shownFirst: 3,
  openForm: (update_type, skills_list) => open('SkillEditContainer', { update_type, skills_list }),
}

/**
 * The status is stored as the translated text, and a new record begins with the active one. Only
 * the description falls behind the fold.
 */
export const professionalAffiliation: BackgroundKind = {
  section: 'profile.my_background.professional_affiliations',
  title: 'profile.my_background.professional_affiliation',
  fields: [
    text('affiliation_institution', { title: 'profile.my_background.affiliation_institution' }),
    text('membership_type', { title: 'profile.my_background.membership_data' }),
    oneOf('membership_status', 'profile.my_background.membership_status', () => [
      t('common.active'),
      t('common.inactive'),
    ]),
    day('start_date', 'common.start_date'),
    day('end_date', 'common.end_date'),
    text('description', { title: 'profile.my_background.description' }),
  ],
  shownFirst: 5,
  // The scene's prop is plural although it holds one record.
  openForm: (update_type, professional_affiliations_list) =>
    open('ProfessionalAffiliationEditContainer', { update_type, professional_affiliations_list }),
}

/**
 * All three fields are shown, so a card has no "More". Both proficiencies pass 4 as the index of
 * the first choice, which is the grade '5'.
 */
export const language: BackgroundKind = {
  section: 'profile.my_background.languages',
  title: 'profile.my_background.language',
  fields: [
    text('language', { title: 'profile.my_background.language' }),
    oneOf('written_proficiency', 'profile.my_background.written_proficiency', GRADES, 4),
    oneOf('spoken_proficiency', 'profile.my_background.spoken_proficiency', GRADES, 4),
  ],
  shownFirst: 3,
  openForm: (update_type, languages_list) => open('LanguageEditContainer', { update_type, languages_list }),
}

/**
 * Five text fields, of which a card folds the last two, the email and the contact number.
 */
export const reference: BackgroundKind = {
  section: 'profile.my_background.references',
  title: 'profile.my_background.reference',
  fields: [
    text('name', { title: 'profile.my_background.name' }),
    text('company_name', { title: 'profile.my_background.company_name' }),
    text('designation', { title: 'profile.my_background.designation' }),
    text('email', { title: 'profile.my_background.email' }),
    text('contact_number', { title: 'profile.my_background.contact_number', keyboardType: 'phone-pad' }),
  ],
  shownFirst: 3,
  openForm: (update_type, reference_list) => open('ReferenceEditContainer', { update_type, reference_list }),
}
