export const deviceLocale = (): string => globalThis.navigator?.language ?? 'en'
