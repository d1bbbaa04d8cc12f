/*
 * Maps the names of the profile's scenes to functions that import their screens, so a screen's
 * module loads when its function is called and not with this map. Other code opens a scene by its
 * key, as the QR screen does with `ZoomQRContainer`. The declaration at the end derives the
 * scenes' props from the map and adds them to those that the navigation module knows.
 */
import type { ScenesOf } from '../../platform/navigation'

/**
 * The key is the scene's name, whatever the module is called: `ProfileDetailsEditContainer` comes
 * from `./details/personalInfo`. Renaming a key means changing each `open` that uses it, while a
 * module can move with only its path changed here.
 */
export const profileScenes = {
  ProfileDetailsContainer: () => import('./details/ProfileDetailsContainer'),
  ProfileDetailsEditContainer: () => import('./details/personalInfo'),
  ProfileEditIdentification: () => import('./details/identification'),
  ProfileVehicleInfoContainer: () => import('./details/vehicles'),
  ProfileIdentificationList: () => import('./details/ProfileIdentificationList'),
  ProfileRequestContainer: () => import('./details/ProfileRequestContainer'),
  OtherDetailsEditContainer: () => import('./customFields/OtherDetailsEditContainer'),
  CustomFieldContainer: () => import('./customFields/CustomFieldContainer'),
  MyContactsContainer: () => import('./contacts/MyContactsContainer'),
  MyContactsWorkEditContainer: () => import('./contacts/workContact'),
  MyContactsPersonalEditContainer: () => import('./contacts/personalContacts'),
  MyContactsPersonalAddressEditContainer: () => import('./contacts/personalAddresses'),
  MyContactsEmergencyEditContainer: () => import('./contacts/emergencyContacts'),
  MyCompensationContainer: () => import('./compensation/MyCompensationContainer'),
  BankDetailsEditContainer: () => import('./compensation/bankAccounts'),
  StatutoryInformationEditContainer: () => import('./compensation/statutoryInfo'),
  PrevEmploymentIncomeEdit: () => import('./compensation/previousIncome'),
  FamilyBeneficiariesContainer: () => import('./family/FamilyBeneficiariesContainer'),
  MySpouseEditContainer: () => import('./family/spouses'),
  MyDependentEditContainer: () => import('./family/dependents'),
  MyBeneficiaryEditContainer: () => import('./family/beneficiaries'),
  MyBackgroundContainer: () => import('./background/MyBackgroundContainer'),
  EducationHistoryEditContainer: () => import('./background/educationHistory'),
  PreviousCareerEditContainer: () => import('./background/previousCareer'),
  SkillEditContainer: () => import('./background/skill'),
  ProfessionalAffiliationEditContainer: () => import('./background/professionalAffiliation'),
  LanguageEditContainer: () => import('./background/language'),
  ReferenceEditContainer: () => import('./background/reference'),
  // Leads to `ProfileScene`, not to the component in the same folder that shares the name of this
  // key.
  ProfileContainer: () => import('./tab/ProfileScene'),
  YourQRCodeContainer: () => import('./qr/YourQRCodeContainer'),
  ZoomQRContainer: () => import('./qr/ZoomQRContainer'),
}

/**
 * Merges with the interface in the navigation module instead of replacing it. As the types come
 * from `typeof profileScenes`, a new entry above needs no change here.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof profileScenes> {}
}
