/*
 * Runs the phone's biometrics object over a mocked native library. It covers the form in which a
 * public key leaves the phone, and which failed signatures cost the user their key pair.
 */
import { createPublicKey, generateKeyPairSync } from 'node:crypto'

import { createKeys, deleteKeys, verifyKeySignature } from '@sbaiahmed1/react-native-biometrics'

import { biometrics } from './biometrics'

// BiometricStrength has to be here too: createKeys reads Strong from it.
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  BiometricStrength: { Strong: 'strong' },
  createKeys: jest.fn(),
  deleteKeys: jest.fn(),
  verifyKeySignature: jest.fn(),
}))

it('gives the server the same form of key from an iPhone as from Android', async () => {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 })
  const bare = publicKey.export({ type: 'pkcs1', format: 'der' }).toString('base64')
  jest.mocked(createKeys).mockResolvedValue({ publicKey: bare })

  // The prefix has 32 characters, whole groups of four, so prefix and key decode as one base64
  // text.
  const sent = Buffer.from(await biometrics.createKeys(), 'base64')
  expect(createPublicKey({ key: sent, format: 'der', type: 'spki' }).equals(publicKey)).toBe(true)
})

it.each([
  ['an iPhone that knows another face', 'BIOMETRY_CURRENT_SET_CHANGED', true],
  ['Android that knows another finger', 'SIGNATURE_CREATION_FAILED', true],
  ['a sensor that was tried too often', 'BIOMETRIC_LOCKOUT', false],
  ['a face that is not recognised', 'AUTHENTICATION_FAILED', false],
])('on %s a signature fails, and only a key of no more use goes', async (_, errorCode, isGone) => {
  // Calls from the case before would be counted as well.
  jest.mocked(deleteKeys).mockClear()
  jest.mocked(verifyKeySignature).mockResolvedValue({ success: false, error: 'It failed.', errorCode })
  await expect(biometrics.sign('Sign in', 'text')).rejects.toThrow('It failed.')
  // The deletion is awaited before the error is raised, so the count is final here.
  expect(jest.mocked(deleteKeys).mock.calls).toHaveLength(isGone ? 1 : 0)
})
