import { type ComponentType, lazy } from 'react'

import { addressbookScenes } from '../features/addressbook/scenes'
import { calendarScenes } from '../features/calendar/scenes'
import { checklistsScenes } from '../features/checklists/scenes'
import { documentsScenes } from '../features/documents/scenes'
import { earlierExpenseScenes } from '../features/expenses/earlier/scenes'
import { expensesScenes } from '../features/expenses/scenes'
import { helpdeskScenes } from '../features/helpdesk/scenes'
import { homeScenes } from '../features/home/scenes'
import { earlierLeaveScenes } from '../features/leave/earlier/scenes'
import { leaveScenes } from '../features/leave/scenes'
import { notificationsScenes } from '../features/notifications/scenes'
import { onBehalfScenes } from '../features/onBehalf/scenes'
import { onboardingScenes } from '../features/onboarding/scenes'
import { outOfOfficeScenes } from '../features/outOfOffice/scenes'
import { profileScenes } from '../features/profile/scenes'
import { quicklinksScenes } from '../features/quicklinks/scenes'
import { reportsScenes } from '../features/reports/scenes'
import { saleskitScenes } from '../features/saleskit/scenes'
import { settingsScenes } from '../features/settings/scenes'
import { signInScenes } from '../features/signIn/scenes'
import { spacesScenes } from '../features/spaces/scenes'
import { statuscheckinScenes } from '../features/statuscheckin/scenes'
import { storeScenes } from '../features/store/scenes'
import { timeTrackingScenes } from '../features/timeTracking/scenes'
import { earlierTravelScenes } from '../features/travel/earlier/scenes'
import { travelScenes } from '../features/travel/scenes'
import { viewersScenes } from '../features/viewers/scenes'
import { webModulesScenes } from '../features/webModules/scenes'
import { workflowScenes } from '../features/workflow/scenes'
import type { SceneKey, ScenesOf } from '../platform/navigation'
import { unlistedScenes } from './unlistedScenes'

const frameScenes = {
  navigationBar: () => import('./NavBarContainer'),
}

declare module '../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof frameScenes> {}
}

/** Every scene. Its code is loaded when it is first opened. */
const scenes: { [Key in SceneKey]: () => Promise<{ default: ComponentType<never> }> } = {
  ...frameScenes,
  ...addressbookScenes,
  ...calendarScenes,
  ...checklistsScenes,
  ...documentsScenes,
  ...earlierExpenseScenes,
  ...earlierLeaveScenes,
  ...earlierTravelScenes,
  ...expensesScenes,
  ...helpdeskScenes,
  ...homeScenes,
  ...leaveScenes,
  ...notificationsScenes,
  ...onBehalfScenes,
  ...onboardingScenes,
  ...outOfOfficeScenes,
  ...profileScenes,
  ...quicklinksScenes,
  ...reportsScenes,
  ...saleskitScenes,
  ...settingsScenes,
  ...signInScenes,
  ...spacesScenes,
  ...statuscheckinScenes,
  ...storeScenes,
  ...timeTrackingScenes,
  ...travelScenes,
  ...viewersScenes,
  ...webModulesScenes,
  ...workflowScenes,
  ...unlistedScenes,
}

export const isScene = (key: string): key is SceneKey => Object.hasOwn(scenes, key)

const components = new Map<SceneKey, ComponentType<object>>()

/** The component of a scene, always the same one for the same key. */
export function sceneComponent(key: SceneKey): ComponentType<object> {
  const known = components.get(key)
  if (known) return known
  const load = scenes[key] as () => Promise<{ default: ComponentType<object> }>
  const component = lazy(load)
  components.set(key, component)
  return component
}

/** A scene whose code could not be loaded is asked for again when it is next drawn. */
export const forgetScene = (key: SceneKey): boolean => components.delete(key)

/**
 * Fetches a scene's code before it is drawn, so that it shows at once: React delays a page whose code it has to wait
 * for.
 */
export async function preload(key: SceneKey): Promise<void> {
  try {
    const scene = await scenes[key]()
    if (scene) components.set(key, scene.default as ComponentType<object>)
  } catch {
    // It is asked for again when the scene opens.
  }
}
