/*
 * Describes a previous job and provides the screen that edits it. openForm opens the scene by
 * name, and its component gives the props and this description to BackgroundForm, so card and form
 * share one list of fields.
 */
import { open } from '../../../platform/navigation'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { dateField } from './backgroundFields'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * The first five fields, up to end_date, stay visible on a card, and the other four are folded.
 * Both dates begin with today in a new record.
 */
export const previousCareer: BackgroundKind = {
  section: 'profile.my_background.previous_career',
  title: 'profile.my_background.previous_career_list',
  fields: [
    text('company_name', { title: 'profile.my_background.company_name' }),
    text('location', { title: 'profile.my_background.location' }),
    text('job_title', { title: 'profile.my_background.job_title' }),
    dateField('start_date', 'common.start_date'),
    dateField('end_date', 'common.end_date'),
    text('responsibilities', { title: 'profile.my_background.responsibilities' }),
    text('achievements', { title: 'profile.my_background.achievements' }),
    text('starting_position', { title: 'profile.my_background.starting_position' }),
    text('last_position', { title: 'profile.my_background.last_position' }),
  ],
  shownFirst: 5,
  // The record goes under the prop name that Props declares below, so the two must change
  // together.
  openForm: (update_type, previous_career_list) =>
    open('PreviousCareerEditContainer', { update_type, previous_career_list }),
}

interface Props {
  update_type?: string
  previous_career_list?: Contents
}

export default function PreviousCareerEditContainer({ update_type, previous_career_list }: Props) {
  return <BackgroundForm kind={previousCareer} update_type={update_type} record={previous_career_list} />
}
