/*
 * Builds two sample employers, each with its modules and profile settings. Both lists of modules
 * come from one table, so they hold the same entries in the same order and differ in display names
 * and in what is active. Each call makes new objects, because the development page switches
 * modules on and off in place.
 */
import { type ProfileSettings, showEverything, showLittle } from './areas/profile/settings'

export interface Module {
  config_name: string
  /** Fixed English, by which the application knows some modules. */
  name: string
  /** What this company calls the module. */
  display_name: string
  active: boolean
}

interface Branding {
  version: number
  brand_color: string
  brand_text_color: string
  /** The address of a picture. */
  logo: string | null
}

export interface Employer {
  name: string
  /** Starts every employee number. */
  code: string
  domain: string
  address: string
  modules: Module[]
  branding?: Branding
  profile: ProfileSettings
}

/**
 * The keys become config_name, and their order is the order of each employer's list.
 */
const MODULES = {
  leaves: 'Leave',
  expenses: 'Expenses',
  travels: 'Travel',
  timetracker: 'Time Tracker',
  workflow: 'Workflow',
  calendar: 'Calendar',
  address_book: 'Address Book',
  document_manager: 'Documents',
  case_management: 'Helpdesk',
  checklist: 'Checklist',
  orientation: 'Orientation',
  tools: 'Resources',
  rostering: 'Rostering',
  status_checkin: 'Status Check-in',
  spaces: 'Spaces',
  saleskit: 'Sales Kit',
  service: 'Store',
  insurance: 'Insurance',
  flexi_benefits: 'Flexi Benefits',
  ewa: 'Earned Wage Access',
  news: 'News',
}

/**
 * Puts own names into display_name and leaves name alone: for logistics, tools has the name
 * "Resources" and the display_name "Toolbox". Modules in off stay in the list with active false,
 * so logistics has all 21, of which 17 are active.
 */
const modules = (own: Partial<typeof MODULES> = {}, off: (keyof typeof MODULES)[] = []): Module[] =>
  Object.entries(MODULES).map(([config_name, name]) => ({
    config_name,
    name,
    display_name: { ...MODULES, ...own }[config_name as keyof typeof MODULES],
    active: !off.includes(config_name as keyof typeof MODULES),
  }))

export const createEmployers = (): Record<'foods' | 'logistics', Employer> => ({
  foods: {
    name: 'Cempaka Emas Foods Sdn Bhd',
    code: 'CEF',
    domain: 'cempakaemas.tavlo.example',
    address: '12 Jalan Cempaka 3/2, 46000 Petaling Jaya, Selangor',
    modules: modules(),
    profile: { settings: showEverything(), locked: new Set() },
  },
  logistics: {
    name: 'Layar Biru Logistics Sdn Bhd',
    code: 'LBL',
    domain: 'layarbiru.tavlo.example',
    address: 'Lot 8, Jalan Dermaga, 93450 Kuching, Sarawak',
    modules: modules({ case_management: 'Ask HR', tools: 'Toolbox' }, ['saleskit', 'service', 'ewa', 'insurance']),
    branding: { version: 3, brand_color: '#0B5C8A', brand_text_color: '#FFFFFF', logo: '/pages/pictures/logo.png' },
    profile: { settings: showLittle(), locked: new Set(['my_bank', 'my_previous_employment_info']) },
  },
})
