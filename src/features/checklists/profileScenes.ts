/*
 * Turns the numbers that checklist items carry into names of scenes. One lookup is made for each
 * table, and the literal types of the tables limit the results to the scene names listed here.
 */
import type { Id } from '../../api/byValue'

/** The pages of the profile, by their number. */
const PAGES = {
  1: 'ProfileDetailsContainer',
  2: 'MyContactsContainer',
  3: 'MyCompensationContainer',
  4: 'FamilyBeneficiariesContainer',
  5: 'OtherDetailsEditContainer',
} as const

/** The forms of its sections; 2 and 7 have none. */
const FORMS = {
  1: 'ProfileDetailsEditContainer',
  3: 'ProfileEditIdentification',
  4: 'MyContactsWorkEditContainer',
  5: 'MyContactsPersonalEditContainer',
  6: 'MyContactsEmergencyEditContainer',
  8: 'BankDetailsEditContainer',
  9: 'StatutoryInformationEditContainer',
  10: 'PrevEmploymentIncomeEdit',
  11: 'MySpouseEditContainer',
  12: 'MyDependentEditContainer',
  13: 'MyBeneficiaryEditContainer',
  14: 'ProfileVehicleInfoContainer',
  15: 'OtherDetailsEditContainer',
} as const

type SceneOf<Table extends object> = Table[keyof Table]

/**
 * Object.entries gives the keys as text, so the number is made text too: 8 and "8" both find
 * BankDetailsEditContainer among the forms. 7 gives undefined, which the caller has to check
 * before opening anything.
 */
const lookUp =
  <Table extends object>(table: Table) =>
  (number: Id): SceneOf<Table> | undefined =>
    new Map<string, SceneOf<Table>>(Object.entries(table)).get(String(number))

export const checklistCategoryNavigation = lookUp(PAGES)
export const checklistProfileNavigation = lookUp(FORMS)
