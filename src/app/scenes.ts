import { type ComponentType, createElement, memo } from 'react'

import type { Read } from '../api/readers'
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

interface SceneFile {
  default: ComponentType<never>
  /** The reader of the scene's properties, where they may come from outside, such as from an address. */
  reads?: Read<object>
}

/** Every scene. Its code is loaded when it is first opened. */
export const scenes: { [Key in SceneKey]: () => Promise<SceneFile> } = {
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

type OpenedScene = ComponentType<{ given?: object }>

/** Draws a scene with its properties read. They are read anew only when it is given others. */
function opened({ default: Scene, reads = Object }: SceneFile): OpenedScene {
  return memo(function OpenedScene({ given }) {
    return createElement(Scene as ComponentType<object>, reads(given))
  })
}

const components = new Map<SceneKey, OpenedScene>()

/** The component of a scene whose code is here, always the same one for the same key. */
export const sceneComponent = (key: SceneKey) => components.get(key)

/** Loads the code of a scene and yields its component. Raises when the code doesn't come. */
export async function loadScene(key: SceneKey): Promise<OpenedScene> {
  const file = await scenes[key]()
  const component = components.get(key) ?? opened(file)
  components.set(key, component)
  return component
}

/** Fetches a scene's code before it is wanted, so that it shows at once. Failing that, the scene asks for it again. */
export const preload = (key: SceneKey) => loadScene(key).catch(() => {})
