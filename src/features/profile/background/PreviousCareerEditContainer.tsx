/*
 * Shows BackgroundForm for a previous job. The props carry the names that openForm of the kind
 * passes to the scene.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { previousCareer } from './kinds'

interface Props {
  update_type?: string
  previous_career_list?: Contents
}

export default function PreviousCareerEditContainer({ update_type, previous_career_list }: Props) {
  return <BackgroundForm kind={previousCareer} update_type={update_type} record={previous_career_list} />
}
