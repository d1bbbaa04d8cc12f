/*
 * Registers the calendar's scenes as dynamic imports and merges their types into SceneProps, so
 * navigation knows both by name.
 */
import type { ScenesOf } from '../../platform/navigation'

export const calendarScenes = {
  LeaveModuleCalendarModuleContainer: () => import('./LeaveModuleCalendarModuleContainer'),
  CalendarModuleContainer: () => import('./CalendarModuleContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof calendarScenes> {}
}
