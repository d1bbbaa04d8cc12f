import { cbc } from '@noble/ciphers/aes.js'
import { getRandomBytes } from 'expo-crypto'

import { settings } from './configuration'

const BLOCK = 16

const bytesOf = (base64: string) => Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))

const readKey = () => bytesOf(settings.partnerKey.replace(/-/g, '+').replace(/_/g, '/'))

/** Seals a record for the partners, who share the key: base64 of a fresh initialisation vector and the ciphertext. */
export function encryptData(record: object): string {
  const vector = getRandomBytes(BLOCK)
  const sealed = cbc(readKey(), vector).encrypt(new TextEncoder().encode(JSON.stringify(record)))
  return btoa(String.fromCharCode(...vector, ...sealed))
}
