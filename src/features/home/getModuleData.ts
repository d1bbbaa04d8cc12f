import type { SceneKey } from '../../platform/navigation'
import { modulePictures } from '../../resources/modulePictures'

type ModuleKey = keyof typeof modulePictures

const ROUTES = {
  leaves: 'LeaveModuleHomeContainer',
  expenses: 'ExpenseModuleHomeContainer',
  travels: 'TravelModuleHomeContainer',
  orientation: 'OnboardingModulesContainer',
  case_management: 'CaseManagementHomeContainer',
  document_manager: 'FolderListContainer',
  tools: 'ToolListContainer',
  saleskit: 'SalesKitContainer',
  service: 'StoreCategoryContainer',
  timetracker: 'TimeTrackingContainer',
  address_book: 'navigationAddressListBar',
  insurance: 'InsuranceContainer',
  status_checkin: 'StatusCheckInHomeContainer',
  checklist: 'ChecklistActionsContainer',
  calendar: 'CalendarModuleContainer',
  rostering: 'RosteringModuleContainer',
  spaces: 'SpacesContainer',
  flexi_benefits: 'FlexiBenefitsContainer',
  ewa: 'EwaConsentContainer',
  workflow: 'WorkflowModuleHomeContainer',
} as const satisfies Record<ModuleKey, SceneKey>

const isKnown = (key: string): key is ModuleKey => Object.hasOwn(ROUTES, key)

/** Picture and first scene of a module, by the key under which the server lists it; null for one without a tile. */
export const getModuleData = (key: string) => (isKnown(key) ? { img: modulePictures[key], route: ROUTES[key] } : null)
