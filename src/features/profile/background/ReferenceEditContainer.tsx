/*
 * Shows BackgroundForm for a reference. The props carry the names that openForm of the kind passes
 * to the scene.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { reference } from './kinds'

interface Props {
  update_type?: string
  reference_list?: Contents
}

export default function ReferenceEditContainer({ update_type, reference_list }: Props) {
  return <BackgroundForm kind={reference} update_type={update_type} record={reference_list} />
}
