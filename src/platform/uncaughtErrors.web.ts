/** Hands on every error that nothing catches. */
export function onUncaughtError(report: (error: unknown) => void): void {
  addEventListener('error', (event) => report(event.error))
  addEventListener('unhandledrejection', (event) => report(event.reason))
}
