import { getLocales } from 'expo-localization'

/** The device's preferred language, such as "ms-MY". */
export const deviceLocale = (): string => getLocales()[0]?.languageTag ?? 'en'

/** A phone's screen reader speaks the language of the phone. */
export const tellLocale: (locale: string) => void = () => {}
