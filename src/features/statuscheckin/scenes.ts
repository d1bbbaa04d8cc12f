/*
 * Maps the names of the check-in scenes to imports that run only when called, and adds the scenes'
 * props to the navigation's types.
 */
import type { ScenesOf } from '../../platform/navigation'

export const statuscheckinScenes = {
  StatusCheckInHomeContainer: () => import('./StatusCheckInHomeContainer'),
  StatusCheckInListContainer: () => import('./StatusCheckInListContainer'),
  StatusCheckInFormContainer: () => import('./StatusCheckInFormContainer'),
  // This scene's name differs from that of its module.
  StatusCheckinContainer: () => import('./StatusCheckInWebContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof statuscheckinScenes> {}
}
