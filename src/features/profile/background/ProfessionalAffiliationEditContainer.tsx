/*
 * Shows BackgroundForm for a professional affiliation. The props carry the names that openForm of
 * the kind passes to the scene, plural included.
 */
import type { Contents } from '../form/Field'
import { BackgroundForm } from './BackgroundForm'
import { professionalAffiliation } from './kinds'

interface Props {
  update_type?: string
  professional_affiliations_list?: Contents
}

export default function ProfessionalAffiliationEditContainer({ update_type, professional_affiliations_list }: Props) {
  return (
    <BackgroundForm kind={professionalAffiliation} update_type={update_type} record={professional_affiliations_list} />
  )
}
