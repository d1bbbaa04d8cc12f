/*
 * Opens with Node's own AES what encryptData has sealed, so that the format is checked by a second
 * implementation and not by its own inverse.
 */
import { createDecipheriv } from 'node:crypto'

import { settings } from './configuration'
import { encryptData } from './encryptData'

jest.mock('expo-crypto', () => ({ getRandomBytes: (count: number) => crypto.getRandomValues(new Uint8Array(count)) }))

/** As a partner reads it. */
function open(text: string): string {
  // The first 16 bytes are the vector, the rest is the ciphertext. With a wrong key or cut,
  // final() would usually raise over the padding.
  const bytes = Buffer.from(text, 'base64')
  const decipher = createDecipheriv('aes-256-cbc', Buffer.from(settings.partnerKey, 'base64url'), bytes.subarray(0, 16))
  return Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString()
}

test('the partner reads what the phone has sealed, and no two texts are alike', () => {
  // The dash and the Chinese characters don't fit into single bytes, so they show that the text is
  // encoded as UTF-8 before it is sealed.
  const user = { email: 'aina@cempakaemas.tavlo.example', name: 'Nur Aina — 爱娜' }
  const [one, other] = [encryptData(user), encryptData(user)]
  expect(one).not.toBe(other)
  expect([one, other].map(open)).toEqual([JSON.stringify(user), JSON.stringify(user)])
})
