/*
 * Describes a skill and provides the screen that edits it. openForm opens the scene by name, and
 * its component gives the props and this description to BackgroundForm.
 */
import { open } from '../../../platform/navigation'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { dateField, textChoice } from './backgroundFields'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * A new record begins with level '4', as it is listed first. The description, fourth of four
 * fields, is folded on a card.
 */
export const skill: BackgroundKind = {
  section: 'profile.my_background.skills',
  title: 'profile.my_background.skill',
  fields: [
    textChoice('competency_level', 'profile.my_background.competency_level', () => ['4', '3']),
    text('certification', { title: 'profile.my_background.certification' }),
    dateField('year_certification', 'profile.my_background.year_of_certification'),
    text('description', { title: 'profile.my_background.description' }),
  ],
  shownFirst: 3,
  openForm: (update_type, skills_list) => open('SkillEditContainer', { update_type, skills_list }),
}

interface Props {
  update_type?: string
  skills_list?: Contents
}

export default function SkillEditContainer({ update_type, skills_list }: Props) {
  return <BackgroundForm kind={skill} update_type={update_type} record={skills_list} />
}
