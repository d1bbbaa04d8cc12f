/*
 * Describes a reference and provides the screen that edits it. openForm opens the scene by name,
 * and its component gives the props and this description to BackgroundForm.
 */
import { open } from '../../../platform/navigation'
import { text } from '../fields/text'
import type { Contents } from '../StoredRecord'
import { BackgroundForm } from './BackgroundForm'
import type { BackgroundKind } from './BackgroundKind'

/**
 * A card shows the name, company and designation, and folds the email and the contact number.
 */
export const reference: BackgroundKind = {
  section: 'profile.my_background.references',
  title: 'profile.my_background.reference',
  fields: [
    text('name', { title: 'profile.my_background.name' }),
    text('company_name', { title: 'profile.my_background.company_name' }),
    text('designation', { title: 'profile.my_background.designation' }),
    text('email', { title: 'profile.my_background.email' }),
    text('contact_number', { title: 'profile.my_background.contact_number', keyboardType: 'phone-pad' }),
  ],
  shownFirst: 3,
  // The record's name here must match the prop declared below.
  openForm: (update_type, reference_list) => open('ReferenceEditContainer', { update_type, reference_list }),
}

interface Props {
  update_type?: string
  reference_list?: Contents
}

export default function ReferenceEditContainer({ update_type, reference_list }: Props) {
  return <BackgroundForm kind={reference} update_type={update_type} record={reference_list} />
}
