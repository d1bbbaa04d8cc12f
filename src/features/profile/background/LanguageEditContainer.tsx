/*
 * Shows BackgroundForm for a language. The props carry the names that openForm of the kind passes
 * to the scene.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { language } from './kinds'

interface Props {
  update_type?: string
  languages_list?: Contents
}

export default function LanguageEditContainer({ update_type, languages_list }: Props) {
  return <BackgroundForm kind={language} update_type={update_type} record={languages_list} />
}
