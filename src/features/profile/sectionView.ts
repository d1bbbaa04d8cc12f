import type { VisibilitySetting } from '../../reducers/profileSettingsReducer'

/** The sections of the profile, as the company's settings name them. */
export type SectionName =
  | 'personal_info'
  | 'employment_info'
  | 'identification_info'
  | 'vehicle_info'
  | 'custom_fields'
  | 'work_contact'
  | 'personal_contact'
  | 'emergency_contact'
  | 'my_compensation'
  | 'my_bank'
  | 'my_statutory'
  | 'my_previous_employment_info'
  | 'spouses_details'
  | 'dependents_details'
  | 'beneficiaries_details'

/** What the company shows of one section. */
export interface SectionView {
  isVisible: boolean
  /** Every field shows, also one that isn't listed. */
  showsAll: boolean
  /** The fields that the company has chosen one by one. Forms mark them. */
  listed: string[]
}

/** Settings spell this field either way. */
const spelt = (field: string) => (field === 'prefered_name' ? 'preferred_name' : field)

export function sectionView(settings: VisibilitySetting[], name: SectionName): SectionView {
  const own = settings.filter(({ config_name }) => config_name === name)
  return {
    isVisible: own.some(({ is_visible }) => is_visible),
    showsAll: own.some(({ is_show_all_fields }) => is_show_all_fields),
    listed: (own.find(({ fields }) => fields)?.fields ?? []).map(spelt),
  }
}

/** Whether something shows that belongs to one or more fields; without any it always does. */
export const shows = ({ showsAll, listed }: SectionView, keys?: readonly string[]): boolean =>
  !keys || showsAll || keys.some((key) => listed.includes(key))
