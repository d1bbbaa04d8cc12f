import type { ScenesOf } from '../../platform/navigation'

export const profileScenes = {
  ProfileDetailsContainer: () => import('./details/ProfileDetailsContainer'),
  ProfileDetailsEditContainer: () => import('./details/ProfileDetailsEditContainer'),
  ProfileEditIdentification: () => import('./details/ProfileEditIdentification'),
  ProfileVehicleInfoContainer: () => import('./details/ProfileVehicleInfoContainer'),
  ProfileIdentificationList: () => import('./details/ProfileIdentificationList'),
  ProfileRequestContainer: () => import('./details/ProfileRequestContainer'),
  OtherDetailsEditContainer: () => import('./customFields/OtherDetailsEditContainer'),
  CustomFieldContainer: () => import('./customFields/CustomFieldContainer'),
  MyContactsContainer: () => import('./contacts/MyContactsContainer'),
  MyContactsWorkEditContainer: () => import('./contacts/MyContactsWorkEditContainer'),
  MyContactsPersonalEditContainer: () => import('./contacts/MyContactsPersonalEditContainer'),
  MyContactsPersonalAddressEditContainer: () => import('./contacts/MyContactsPersonalAddressEditContainer'),
  MyContactsEmergencyEditContainer: () => import('./contacts/MyContactsEmergencyEditContainer'),
  MyCompensationContainer: () => import('./compensation/MyCompensationContainer'),
  BankDetailsEditContainer: () => import('./compensation/BankDetailsEditContainer'),
  StatutoryInformationEditContainer: () => import('./compensation/StatutoryInformationEditContainer'),
  PrevEmploymentIncomeEdit: () => import('./compensation/PrevEmploymentIncomeEdit'),
  FamilyBeneficiariesContainer: () => import('./family/FamilyBeneficiariesContainer'),
  MySpouseEditContainer: () => import('./family/MySpouseEditContainer'),
  MyDependentEditContainer: () => import('./family/MyDependentEditContainer'),
  MyBeneficiaryEditContainer: () => import('./family/MyBeneficiaryEditContainer'),
  MyBackgroundContainer: () => import('./background/MyBackgroundContainer'),
  EducationHistoryEditContainer: () => import('./background/EducationHistoryEditContainer'),
  PreviousCareerEditContainer: () => import('./background/PreviousCareerEditContainer'),
  SkillEditContainer: () => import('./background/SkillEditContainer'),
  ProfessionalAffiliationEditContainer: () => import('./background/ProfessionalAffiliationEditContainer'),
  LanguageEditContainer: () => import('./background/LanguageEditContainer'),
  ReferenceEditContainer: () => import('./background/ReferenceEditContainer'),
  ProfileContainer: () => import('./tab/ProfileScene'),
  YourQRCodeContainer: () => import('./qr/YourQRCodeContainer'),
  ZoomQRContainer: () => import('./qr/ZoomQRContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof profileScenes> {}
}
