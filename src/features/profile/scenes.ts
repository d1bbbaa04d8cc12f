import type { ScenesOf } from '../../platform/navigation'

export const profileScenes = {
  ProfileContainer: () => import('./ProfileScene'),
  YourQRCodeContainer: () => import('./qr/YourQRCodeContainer'),
  ZoomQRContainer: () => import('./qr/ZoomQRContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof profileScenes> {}
}
