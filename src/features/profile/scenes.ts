import type { ScenesOf } from '../../platform/navigation'

export const profileScenes = {
  ProfileContainer: () => import('./ProfileScene'),
  YourQRCodeContainer: () => import('./qr/YourQRCodeContainer'),
  ZoomQRContainer: () => import('./qr/ZoomQRContainer'),
  ProfileDetailsContainer: () => import('./details/ProfileDetailsContainer'),
  ProfileDetailsEditContainer: () => import('./details/ProfileDetailsEditContainer'),
  ProfileEditIdentification: () => import('./details/ProfileEditIdentification'),
  ProfileVehicleInfoContainer: () => import('./details/ProfileVehicleInfoContainer'),
  OtherDetailsEditContainer: () => import('./customFields/OtherDetailsEditContainer'),
  CustomFieldContainer: () => import('./customFields/CustomFieldContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof profileScenes> {}
}
