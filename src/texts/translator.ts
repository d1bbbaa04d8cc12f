import { deviceLocale } from '../platform/locale'
import { texts } from './texts'

export type Locale = 'en' | 'ms'

type KeyOf<Read> = Read extends () => infer Table ? keyof Table : never
type AnyKey = KeyOf<(typeof texts)[keyof typeof texts]>
type PluralKey = AnyKey extends infer K ? (K extends `${infer Stem}.one` ? Stem : never) : never
export type TextKey = AnyKey | PluralKey

type Values = Record<string, string | number>

type Pair = readonly [en: string, ms: string]

const tables = new Map<string, () => Record<string, Pair>>(Object.entries(texts))

const find = (key: string): Pair | undefined => tables.get(key.split('.', 1)[0] ?? '')?.()[key]

const languageOf = (locale: string) => (locale.split('-')[0] === 'ms' ? 1 : 0)

/** Looks texts up by key in the language in force. A key that no table holds comes back as it is. */
export const Translator = {
  locale: deviceLocale(),

  /** `count` chooses between the two forms of a text that has a plural. */
  t(key: string, values: Values = {}): string {
    const pair = find(key) ?? find(`${key}.${values.count === 1 ? 'one' : 'other'}`)
    if (!pair) return key
    return pair[languageOf(Translator.locale)].replace(/\{\{(\w+)\}\}/g, (whole, name) => String(values[name] ?? whole))
  },
}

export const t = (key: TextKey, values?: Values): string => Translator.t(key, values)
