/*
 * Shows BackgroundForm for a skill. The props carry the names that openForm of the kind passes to
 * the scene.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { skill } from './kinds'

interface Props {
  update_type?: string
  skills_list?: Contents
}

export default function SkillEditContainer({ update_type, skills_list }: Props) {
  return <BackgroundForm kind={skill} update_type={update_type} record={skills_list} />
}
