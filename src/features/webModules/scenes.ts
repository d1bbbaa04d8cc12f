import type { ScenesOf } from '../../platform/navigation'

export const webModulesScenes = {
  FlexiBenefitsContainer: () => import('./FlexiBenefitsContainer'),
  RosteringModuleContainer: () => import('./RosteringModuleContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof webModulesScenes> {}
}
