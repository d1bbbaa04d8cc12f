/*
 * Names the report scene, imports it on demand and declares its type.
 */
import type { ScenesOf } from '../../platform/navigation'

export const reportsScenes = {
  GenerateReportContainer: () => import('./GenerateReportContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof reportsScenes> {}
}
