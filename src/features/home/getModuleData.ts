/*
 * Maps a module's key to the picture and the first scene of its tile. homeTiles looks up each
 * module here and drops those without an entry, so a module that the server lists gets a tile only
 * once it is in the table. The key "news", for instance, has none: useHomeModules reports it
 * through hasNews instead.
 */
import type { ImageRequireSource } from 'react-native'

import type { SceneKey } from '../../platform/navigation'

/**
 * homeTiles spreads these fields last into a tile, after config_name and title, so a field added
 * here under one of those names would overwrite the tile's own.
 */
export interface ModuleData {
  /**
   * Metro resolves only literal paths in require, which is why the table spells out each picture
   * and doesn't build the path from the key.
   */
  img: ImageRequireSource
  /** The scene that the module begins with. */
  route: SceneKey
}

/** The modules that have a tile, by the key under which the server lists them. */
const MODULES: Record<string, ModuleData> = {
  leaves: { img: require('../../resources/assets/newImg/leave.png'), route: 'LeaveModuleHomeContainer' },
  expenses: { img: require('../../resources/assets/newImg/expense.png'), route: 'ExpenseModuleHomeContainer' },
  travels: { img: require('../../resources/assets/newImg/travel.png'), route: 'TravelModuleHomeContainer' },
  orientation: { img: require('../../resources/assets/newImg/onboarding.png'), route: 'OnboardingModulesContainer' },
  case_management: { img: require('../../resources/assets/newImg/case.png'), route: 'CaseManagementHomeContainer' },
  document_manager: { img: require('../../resources/assets/newImg/document.png'), route: 'FolderListContainer' },
  tools: { img: require('../../resources/assets/newImg/resources.png'), route: 'ToolListContainer' },
  saleskit: { img: require('../../resources/assets/newImg/sales-kit.png'), route: 'SalesKitContainer' },
  service: { img: require('../../resources/assets/newImg/store.png'), route: 'StoreCategoryContainer' },
  timetracker: { img: require('../../resources/assets/newImg/time-track.png'), route: 'TimeTrackingContainer' },
  address_book: { img: require('../../resources/assets/address-book.png'), route: 'navigationAddressListBar' },
  insurance: { img: require('../../resources/assets/insurance.png'), route: 'InsuranceContainer' },
  status_checkin: { img: require('../../resources/assets/status-check-in.png'), route: 'StatusCheckInHomeContainer' },
  checklist: { img: require('../../resources/assets/checklist.png'), route: 'ChecklistActionsContainer' },
  calendar: { img: require('../../resources/assets/team-calendar.png'), route: 'CalendarModuleContainer' },
  rostering: { img: require('../../resources/assets/rostering.png'), route: 'RosteringModuleContainer' },
  spaces: { img: require('../../resources/assets/newImg/spaces.png'), route: 'SpacesContainer' },
  flexi_benefits: { img: require('../../resources/assets/newImg/flexi-benefits.png'), route: 'FlexiBenefitsContainer' },
  ewa: { img: require('../../resources/assets/newImg/earned-wage-access.png'), route: 'EwaConsentContainer' },
  workflow: { img: require('../../resources/assets/newImg/workflows.png'), route: 'WorkflowModuleHomeContainer' },
}

/**
 * Keys come from the server, so only the table's own entries count. A plain lookup of
 * "constructor" would find what the object inherits and return a function in place of undefined.
 */
export const getModuleData = (key: string) => (Object.hasOwn(MODULES, key) ? MODULES[key] : undefined)
