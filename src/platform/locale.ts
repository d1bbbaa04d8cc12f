import { getLocales } from 'expo-localization'

/** The device's preferred language, such as "ms-MY". */
export const deviceLocale = (): string => getLocales()[0]?.languageTag ?? 'en'
