import {
  authenticateWithOptions,
  BiometricStrength,
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  verifyKeySignature,
} from '@sbaiahmed1/react-native-biometrics'
import { Platform } from 'react-native'

const isIos = Platform.OS === 'ios'

/** The name of the key pair on the phone. Users who switched the sign-in on long ago have theirs under it. */
const KEY = isIos ? 'com.rnbiometrics.biometricKey' : 'biometric_key'

/** An iPhone yields the bare numbers of an RSA key. With this in front they are in the DER form that Android yields. */
const DER_START = 'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8A'

/** What the library says of a key that can't sign any more, such as one from before another finger was added. */
const LOST = ['KEY_NOT_FOUND', 'KEY_ACCESS_FAILED', 'BIOMETRY_CURRENT_SET_CHANGED', 'SIGNATURE_CREATION_FAILED']

const CANCEL = 'Cancel'
const wasCancelled = (code: unknown) => code === 'USER_CANCEL' || code === 'USER_CANCELED'

/** The device's fingerprint or face sensor, and a key pair that only its user can sign with. */
export const biometrics = {
  /** Whether there is a sensor that knows its user, and that the phone trusts with keys. */
  isAvailable: (): Promise<boolean> =>
    isSensorAvailable().then(
      ({ available, biometricStrength }) => available && biometricStrength !== BiometricStrength.Weak,
      () => false,
    ),

  /** False when the user cancels; raises when the sensor doesn't recognise them. */
  async prompt(title: string): Promise<boolean> {
    try {
      // Without a subtitle Android gets an English one.
      const prompt = { title, subtitle: '', cancelLabel: CANCEL, disableDeviceFallback: true }
      return (await authenticateWithOptions(prompt)).success
    } catch (error) {
      if (wasCancelled(Object(error).code)) return false
      throw error
    }
  },

  /**
   * Replaces an earlier pair. Yields the public key: base64 of its DER form. Whoever adds their face or finger to the
   * phone later can't sign with the pair, and neither can its user from then on.
   */
  async createKeys(): Promise<string> {
    const { publicKey } = await createKeys(KEY, 'rsa2048', BiometricStrength.Strong)
    return isIos ? DER_START + publicKey : publicKey
  },

  /** Whether there is a key pair, without a question to the user. A pair that can't be looked at counts as there. */
  hasKeys: (): Promise<boolean> =>
    getKeyAttributes(KEY).then(
      ({ exists, error }) => exists || error !== undefined,
      () => true,
    ),

  async deleteKeys(): Promise<void> {
    await deleteKeys(KEY)
  },

  /**
   * An RSA signature with SHA-256 over the text, in base64. Nothing when the user cancels; raises when it fails, and
   * then deletes a pair that would never sign again.
   */
  async sign(title: string, text: string): Promise<string | undefined> {
    const { signature, error, errorCode = '' } = await verifyKeySignature(KEY, text, title, '', CANCEL)
    if (signature || wasCancelled(errorCode)) return signature
    if (LOST.includes(errorCode)) await deleteKeys(KEY)
    throw new Error(error)
  },
}
