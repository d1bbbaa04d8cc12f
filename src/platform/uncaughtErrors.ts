interface GlobalErrors {
  getGlobalHandler(): (error: unknown, isFatal?: boolean) => void
  setGlobalHandler(handler: (error: unknown, isFatal?: boolean) => void): void
}

/** Hands on every error that nothing catches, before the platform deals with it. */
export function onUncaughtError(report: (error: unknown) => void): void {
  const errors = (globalThis as unknown as { ErrorUtils: GlobalErrors }).ErrorUtils
  const previous = errors.getGlobalHandler()
  errors.setGlobalHandler((error, isFatal) => {
    report(error)
    previous(error, isFatal)
  })
}
