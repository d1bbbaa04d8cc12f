/*
 * Maps scene names to functions that import their screens on demand, and adds the same map to the
 * navigation module's SceneProps by declaration merging.
 */
import type { ScenesOf } from '../../platform/navigation'

export const webModulesScenes = {
  EwaConsentContainer: () => import('./EwaConsentContainer'),
  EwaContainer: () => import('./EwaContainer'),
  FlexiBenefitsContainer: () => import('./FlexiBenefitsContainer'),
  InsuranceContainer: () => import('./InsuranceContainer'),
  RosteringModuleContainer: () => import('./RosteringModuleContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof webModulesScenes> {}
}
