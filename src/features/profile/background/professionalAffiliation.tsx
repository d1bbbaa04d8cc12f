/*
 * Describes a professional affiliation and provides the screen that edits it. openForm opens the
 * scene by name, and its component gives the props and this description to BackgroundForm.
 */
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { dateField, textChoice } from './backgroundFields'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * A new record begins with the active status, the first of the two texts. It is the translated
 * text itself that is stored. Of six fields a card folds one, the description.
 */
export const professionalAffiliation: BackgroundKind = {
  section: 'profile.my_background.professional_affiliations',
  title: 'profile.my_background.professional_affiliation',
  fields: [
    text('affiliation_institution', { title: 'profile.my_background.affiliation_institution' }),
    text('membership_type', { title: 'profile.my_background.membership_data' }),
    textChoice('membership_status', 'profile.my_background.membership_status', () => [
      t('common.active'),
      t('common.inactive'),
    ]),
    dateField('start_date', 'common.start_date'),
    dateField('end_date', 'common.end_date'),
    text('description', { title: 'profile.my_background.description' }),
  ],
  shownFirst: 5,
  // The plural name holds a single record, and Props below must use the same one.
  openForm: (update_type, professional_affiliations_list) =>
    open('ProfessionalAffiliationEditContainer', { update_type, professional_affiliations_list }),
}

interface Props {
  update_type?: string
  professional_affiliations_list?: Contents
}

export default function ProfessionalAffiliationEditContainer({ update_type, professional_affiliations_list }: Props) {
  return (
    <BackgroundForm kind={professionalAffiliation} update_type={update_type} record={professional_affiliations_list} />
  )
}
