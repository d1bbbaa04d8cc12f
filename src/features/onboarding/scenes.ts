/*
 * Registers the onboarding screens for loading on demand and adds their props to `SceneProps`,
 * which types the calls that open them.
 */
import type { ScenesOf } from '../../platform/navigation'

export const onboardingScenes = {
  OnboardingModulesContainer: () => import('./OnboardingModulesContainer'),
  OnboardingContainer: () => import('./OnboardingContainer'),
  OnboardingPasswordContainer: () => import('./OnboardingPasswordContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof onboardingScenes> {}
}
