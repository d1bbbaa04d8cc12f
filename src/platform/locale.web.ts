export const deviceLocale = (): string => globalThis.navigator?.language ?? 'en'

/** Has a screen reader speak the application's language. */
export function tellLocale(locale: string): void {
  document.documentElement.lang = locale
}
