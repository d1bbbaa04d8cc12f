/**
 * Holds two short tags and the prompt to select people.
 */
export const onBehalf = {
  'on_behalf.out_of_office_tag': ['OOO', 'OOO'],
  'on_behalf.personal_assistant_tag': ['PA', 'PA'],
  'on_behalf.select_people': ['Select people', 'Pilih orang'],
} as const
