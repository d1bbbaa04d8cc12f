/*
 * Gives each settings scene a function that imports its screen on demand.
 */
import type { ScenesOf } from '../../platform/navigation'

export const settingsScenes = {
  AppSettingsContainer: () => import('./AppSettingsContainer'),
  SecuritySettingsContainer: () => import('./SecuritySettingsContainer'),
  EmailSettingsContainer: () => import('./EmailSettingsContainer'),
  HelpAndSupportContainer: () => import('./HelpAndSupportContainer'),
  AboutContainer: () => import('./AboutContainer'),
}

declare module '../../platform/navigation' {
  // Interfaces of the same name merge, so this adds to the scenes that other features declare and
  // doesn't replace them.
  interface SceneProps extends ScenesOf<typeof settingsScenes> {}
}
