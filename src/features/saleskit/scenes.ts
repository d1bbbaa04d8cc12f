/*
 * Maps scene names to functions that import their screens, so a screen's module is loaded when its
 * function is called, and adds these scenes to navigation's types.
 */
import type { ScenesOf } from '../../platform/navigation'

export const saleskitScenes = {
  SalesKitContainer: () => import('./SalesKitContainer'),
  // The list of folders is part of that screen.
  SalesKitListContainer: () => import('./SalesKitContainer'),
  SalesKitDetailContainer: () => import('./SalesKitDetailContainer'),
  SalesSignUpContainer: () => import('./SalesSignUpContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof saleskitScenes> {}
}
