/*
 * Shows BackgroundForm for a record of education. The props carry the names that openForm of the
 * kind passes to the scene.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { educationHistory } from './kinds'

interface Props {
  update_type?: string
  education_history_list?: Contents
}

export default function EducationHistoryEditContainer({ update_type, education_history_list }: Props) {
  return <BackgroundForm kind={educationHistory} update_type={update_type} record={education_history_list} />
}
