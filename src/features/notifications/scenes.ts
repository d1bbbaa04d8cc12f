import type { ScenesOf } from '../../platform/navigation'

export const notificationsScenes = {
  NotificationSummaryContainer: () => import('./NotificationSummaryContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof notificationsScenes> {}
}
