/*
 * Decides which sections and fields of the profile an employer shows, and which sections its
 * employees may change. showEverything and showLittle make two ready sets of settings, with one
 * entry for each of SECTIONS, and isShown reads such a set. The lock is a separate matter:
 * isEditable looks only at the locked sections, so a section can be shown in full and still be
 * closed to changes. mustBeEditable adds the checklist as the one way around a lock.
 */
import type { Employer } from '../../employers'
import type { Person } from '../../people'
import { refuse } from '../../routes'
import { isAskedFor } from '../checklists'

/** Which fields of a section of the profile the company shows. */
export interface VisibilitySetting {
  config_name: SectionName
  is_visible: 0 | 1
  /**
   * With 1, isShown accepts any field of the section, and the list of fields may stay empty.
   */
  is_show_all_fields: 0 | 1
  /**
   * Counts only while is_show_all_fields is 0.
   */
  fields: string[]
}

export interface ProfileSettings {
  settings: VisibilitySetting[]
  /** The sections whose records the employees may read but not change. What the company asks beyond them they may. */
  locked: Set<SectionName>
}

/**
 * SectionName and both ready sets follow from this list. A new name is shown by showEverything at
 * once, but stays hidden in showLittle until FEW_FIELDS has a key for it.
 */
export const SECTIONS = [
  'personal_info',
  'employment_info',
  'identification_info',
  'vehicle_info',
  'custom_fields',
  'work_contact',
  'personal_contact',
  'emergency_contact',
  'my_compensation',
  'my_bank',
  'my_statutory',
  'my_previous_employment_info',
  'spouses_details',
  'dependents_details',
  'beneficiaries_details',
] as const

export type SectionName = (typeof SECTIONS)[number]

/**
 * Makes new objects at each call, so a change to the settings of one company does not reach
 * another.
 */
export const showEverything = (): VisibilitySetting[] =>
  SECTIONS.map((config_name) => ({ config_name, is_visible: 1, is_show_all_fields: 1, fields: [] }))

/** The fields of a company that shows only a few. It hides the vehicles altogether. */
const FEW_FIELDS: Partial<Record<SectionName, string>> = {
  personal_info: 'name preferred_name gender date_of_birth age marital_status',
  employment_info: 'business_title employee_id hire_date manager',
  identification_info: 'identification_info_type identification_info_id_number',
  custom_fields: '',
  work_contact: 'work_contact_contact_number work_contact_email_address',
  personal_contact:
    'personal_contact_type personal_contact_contact_number personal_contact_email_address ' +
    'personal_address_type personal_address_address personal_address_country personal_address_state ' +
    'personal_address_city personal_address_postcode',
  emergency_contact: 'emergency_contact_name emergency_contact_contact_number emergency_contact_relationship',
  my_compensation: 'my_compensation_currency my_compensation_annual_salary',
  my_bank: 'my_bank_name_on_account my_bank_bank_name my_bank_bank_account_number',
  my_statutory: 'my_statutory_epf_number my_statutory_income_tax_number my_statutory_income_tax_branch',
  my_previous_employment_info:
    'my_previous_employment_info_total_gross_remuneration my_previous_employment_info_from ' +
    'my_previous_employment_info_to',
  spouses_details:
    'spouses_details_legal_name spouses_details_relationship spouses_details_income_tax_no. ' +
    'spouses_details_occupation',
  dependents_details:
    'dependents_details_legal_name dependents_details_relationship dependents_details_employment_status ' +
    'dependents_details_student_start_date',
  beneficiaries_details:
    'beneficiaries_details_legal_name beneficiaries_details_relationship beneficiaries_details_gender ' +
    'beneficiaries_details_national_id beneficiaries_details_date_of_birth beneficiaries_details_email ' +
    'beneficiaries_details_contact_number',
}

/**
 * What counts is whether the section has a key in FEW_FIELDS, not what stands under it.
 * vehicle_info has none, and gets is_visible 0 and no fields, while personal_info becomes a list
 * of six names. The names are parted at spaces, so a text joined from several pieces needs a space
 * at the end of each piece but the last.
 */
export const showLittle = (): VisibilitySetting[] =>
  SECTIONS.map((config_name) => ({
    config_name,
    is_visible: config_name in FEW_FIELDS ? 1 : 0,
    is_show_all_fields: 0,
    fields: FEW_FIELDS[config_name]?.split(' ').filter(Boolean) ?? [],
  }))

export const isEditable = ({ profile }: Employer, section: SectionName): boolean => !profile.locked.has(section)

/** What the checklist still asks for can be filled in also where the section is locked. */
export function mustBeEditable(person: Person, section: SectionName) {
  // The checklist is asked only when the section is locked. The refusal is thrown, so a caller has
  // to call this before it changes anything, and has no result to look at.
  if (!isEditable(person.employer, section) && !isAskedFor(person, section))
    throw refuse('Only Human Resources can change this.')
}

/**
 * A section without a setting shows nothing. is_visible is not looked at: a section that
 * showLittle hides has no fields either, so the answer is false all the same.
 */
export const isShown = ({ profile }: Employer, section: SectionName, field: string): boolean =>
  profile.settings.some(
    ({ config_name, is_show_all_fields, fields }) =>
      config_name === section && (is_show_all_fields === 1 || fields.includes(field)),
  )
