/*
 * Describes a record of education and provides the screen that edits it. Cards and the form both
 * work from the field list, while openForm opens the scene by name. The scene's component then
 * hands its props, with the same description, to BackgroundForm.
 */
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { picture } from '../fields/picture'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { dateField, textChoice } from './backgroundFields'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * Field order is row order on the card and in the form. The first five, up to last_year, stay
 * visible on a card and the other six are folded, so moving a field can move it across the fold.
 */
export const educationHistory: BackgroundKind = {
  section: 'profile.my_background.education_history',
  title: 'profile.my_background.education_history',
  fields: [
    text('institute_name', { title: 'profile.my_background.institute_name' }),
    textChoice('country', 'profile.my_background.country', () => [t('profile.my_background.malaysia')]),
    text('field_of_study', { title: 'profile.my_background.field_of_study' }),
    dateField('first_year', 'profile.my_background.first_year'),
    dateField('last_year', 'profile.my_background.last_year'),
    textChoice('institute_type', 'profile.my_background.institute_type', () => [
      t('profile.my_background.university'),
      t('profile.my_background.college'),
    ]),
    textChoice('qualification_received', 'profile.my_background.qualification', () => [
      t('profile.my_background.degree'),
      t('profile.my_background.foundations'),
    ]),
    dateField('year_qualification_received', 'profile.my_background.qualification_year'),
    text('grade_average', { title: 'profile.my_background.grade_average', keyboardType: 'decimal-pad' }),
    text('description', { title: 'profile.my_background.description' }),
    picture('attachment', { title: 'common.attachment', nameKey: 'attachment_name' }),
  ],
  shownFirst: 5,
  // The record travels under the prop name that the component below reads. For 'add' there is
  // none, and it stays undefined.
  openForm: (update_type, education_history_list) =>
    open('EducationHistoryEditContainer', { update_type, education_history_list }),
}

/**
 * Both are optional: without update_type the form treats the record as new.
 */
interface Props {
  update_type?: string
  education_history_list?: Contents
}

export default function EducationHistoryEditContainer({ update_type, education_history_list }: Props) {
  return <BackgroundForm kind={educationHistory} update_type={update_type} record={education_history_list} />
}
