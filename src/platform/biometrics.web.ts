import { isDevelopment } from './configuration'
import { askOnPage } from './pageDialog'
import { protectedStore } from './protectedStore'

const algorithm = { name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256' }
const KEY = 'biometric_key'

const toBase64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)))
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0))

/** A person or a test says what the sensor sees. */
async function prompt(message: string): Promise<boolean> {
  const answer = await askOnPage({
    title: 'Biometrics',
    message,
    buttons: ['Recognised', 'Not recognised', 'Cancel'].map((text) => ({ text, value: text })),
  })
  if (answer === 'Not recognised') throw new Error('Too many attempts.')
  return answer === 'Recognised'
}

/** Stands in for the sensor with a question, and for its protected key pair with one that the browser keeps. */
export const biometrics = {
  /** Browsers offer cryptography only to pages that come from this computer or through https. */
  isAvailable: async (): Promise<boolean> => isDevelopment && Boolean(globalThis.crypto?.subtle),

  prompt,

  async createKeys(): Promise<string> {
    const size = { modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]) }
    const pair = await crypto.subtle.generateKey({ ...algorithm, ...size }, true, ['sign', 'verify'])
    await protectedStore.set(KEY, toBase64(await crypto.subtle.exportKey('pkcs8', pair.privateKey)))
    return toBase64(await crypto.subtle.exportKey('spki', pair.publicKey))
  },

  hasKeys: async (): Promise<boolean> => Boolean(await protectedStore.get(KEY)),

  deleteKeys: (): Promise<void> => protectedStore.remove(KEY),

  async sign(message: string, text: string): Promise<string | undefined> {
    const kept = await protectedStore.get(KEY)
    if (!kept) throw new Error('There is no key.')
    if (!(await prompt(message))) return undefined
    const key = await crypto.subtle.importKey('pkcs8', fromBase64(kept), algorithm, false, ['sign'])
    return toBase64(await crypto.subtle.sign(algorithm, key, new TextEncoder().encode(text)))
  },
}
