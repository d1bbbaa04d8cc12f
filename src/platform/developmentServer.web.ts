/**
 * Ends the page's own origin with a slash, because callers append their path directly.
 */
export const developmentServer = (): string => `${globalThis.location?.origin ?? 'http://localhost:8081'}/`
