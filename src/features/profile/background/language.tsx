/*
 * Describes a language record and provides the screen that edits it. openForm opens the scene by
 * name, and its component gives the props and this description to BackgroundForm.
 */
import { open } from '../../../platform/navigation'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { textChoice } from './backgroundFields'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * A function, as textChoice asks for one.
 */
const GRADES = () => ['1', '2', '3', '4', '5']

/**
 * The 4 is an index, not a grade: it makes a new record begin with '5'. With three fields and
 * shownFirst 3 nothing is folded.
 */
export const language: BackgroundKind = {
  section: 'profile.my_background.languages',
  title: 'profile.my_background.language',
  fields: [
    text('language', { title: 'profile.my_background.language' }),
    textChoice('written_proficiency', 'profile.my_background.written_proficiency', GRADES, 4),
    textChoice('spoken_proficiency', 'profile.my_background.spoken_proficiency', GRADES, 4),
  ],
  shownFirst: 3,
  openForm: (update_type, languages_list) => open('LanguageEditContainer', { update_type, languages_list }),
}

interface Props {
  update_type?: string
  languages_list?: Contents
}

export default function LanguageEditContainer({ update_type, languages_list }: Props) {
  return <BackgroundForm kind={language} update_type={update_type} record={languages_list} />
}
