/*
 * Maps scene names to dynamic imports of their containers and merges the matching props into
 * navigation's `SceneProps`.
 */
import type { ScenesOf } from '../../platform/navigation'

export const notificationsScenes = {
  InboxContainer: () => import('./InboxContainer'),
  NotificationSummaryContainer: () => import('./NotificationSummaryContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof notificationsScenes> {}
}
