import AsyncStorage from '@react-native-async-storage/async-storage'

import type { Locale } from '../texts/translator'
import { protectedStore } from './protectedStore'

/** The signed-in user. Present exactly while somebody is signed in. */
export interface AccountLogin {
  username: string
  token: string
  name: string
  loginMethod: 'password' | 'google' | 'microsoft'
}

/** The modules that a user wants first on the home tab, in the user's order. */
export interface FavouriteModules {
  /** Whose they are; in a list of an earlier release only the name says so. */
  person?: number | string
  username: string
  modules: { config_name: string }[]
}

export interface StoredValues {
  account_login: AccountLogin
  last_username: string
  /** By which the server reaches this device. */
  push_token: string
  fave_modules: FavouriteModules[]
  /** What the home tab showed last. */
  known_modules: object
  /** The company's branding. */
  custom_design: object
  selected_locale: Locale
  biometric_enabled: boolean
  microsoft_account_identifier: { userId: string }
  /** Signs the user of a Microsoft account in again without a question. */
  microsoft_refresh_token: string
}

export type StoredKey = keyof StoredValues

/**
 * Tokens, and the addresses of payments, stay out of the plain store: only a marker stands there under their keys. The
 * marker goes with an uninstalled application, while the phone's protected storage may outlive it.
 */
const PROTECTED_KEYS = ['account_login', 'microsoft_refresh_token', 'unfinished_purchases']
const PROTECTED_MARKER = '"protected"'

async function read(key: string): Promise<string | null> {
  const plain = await AsyncStorage.getItem(key)
  // An older version may have left the value itself there.
  return plain === PROTECTED_MARKER ? protectedStore.get(key) : plain
}

async function write(key: string, text: string): Promise<void> {
  if (!PROTECTED_KEYS.includes(key)) return AsyncStorage.setItem(key, text)
  await protectedStore.set(key, text)
  await AsyncStorage.setItem(key, PROTECTED_MARKER)
}

async function erase(key: string): Promise<void> {
  if (PROTECTED_KEYS.includes(key)) await protectedStore.remove(key)
  await AsyncStorage.removeItem(key)
}

function parse(text: string | null) {
  try {
    return JSON.parse(text ?? 'null') ?? undefined
  } catch {
    return undefined
  }
}

/** The work that was begun last, by the key that it is about. */
const turns = new Map<string, Promise<unknown>>()

/** All that is done to a key happens one after the other, or a change could write back what another has just removed. */
function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const outcome = (turns.get(key) ?? Promise.resolve()).then(work, work)
  turns.set(key, outcome)
  return outcome
}

export const storage = {
  /** The stored value; nothing when there is none or when it can't be read. */
  get<K extends StoredKey>(key: K): Promise<StoredValues[K] | undefined> {
    return inTurn(key, () => read(key).then(parse, () => undefined))
  },

  save<K extends StoredKey>(key: K, value: StoredValues[K]): Promise<void> {
    return inTurn(key, () => write(key, JSON.stringify(value)))
  },

  /** Stores what `next` makes of the stored value, and removes that when it makes nothing. Fails when it can't be read. */
  change<K extends StoredKey>(
    key: K,
    next: (value: StoredValues[K] | undefined) => StoredValues[K] | undefined,
  ): Promise<void> {
    return inTurn(key, async () => {
      const value = next(parse(await read(key)))
      await (value === undefined ? erase(key) : write(key, JSON.stringify(value)))
    })
  },

  /** Lays the given fields over the stored record. */
  update<K extends StoredKey>(key: K, changes: Partial<StoredValues[K]>): Promise<void> {
    return storage.change(key, (value) => ({ ...Object(value), ...Object(changes) }))
  },

  remove(key: string): Promise<void> {
    return inTurn(key, () => erase(key))
  },

  /** All keys but those of the protected store, which a browser keeps in the same place. */
  async keys(): Promise<string[]> {
    return (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith('protected:'))
  },
}
