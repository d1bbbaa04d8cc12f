import { createPublicKey, generateKeyPairSync } from 'node:crypto'

import { createKeys } from '@sbaiahmed1/react-native-biometrics'

import { biometrics } from './biometrics'

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({ createKeys: jest.fn() }))

it('gives the server the same form of key from an iPhone as from Android', async () => {
  const { publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 })
  const bare = publicKey.export({ type: 'pkcs1', format: 'der' }).toString('base64')
  jest.mocked(createKeys).mockResolvedValue({ publicKey: bare })

  const sent = Buffer.from(await biometrics.createKeys(), 'base64')
  expect(createPublicKey({ key: sent, format: 'der', type: 'spki' }).equals(publicKey)).toBe(true)
})
