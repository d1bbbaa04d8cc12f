/*
 * Ties the viewers' scene names to functions that import them on demand, and merges their types
 * into navigation's SceneProps.
 */
import type { ScenesOf } from '../../platform/navigation'

export const viewersScenes = {
  WebViewContainer: () => import('./WebViewContainer'),
  PDFViewContainer: () => import('./PDFViewContainer'),
  MediaViewContainer: () => import('./MediaViewContainer'),
  FeedbackForm: () => import('./FeedbackForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof viewersScenes> {}
}
