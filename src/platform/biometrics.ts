import ReactNativeBiometrics from 'react-native-biometrics'

const service = new ReactNativeBiometrics()

/** How an iPhone reports that the user closed the prompt for a signature. */
const CANCELLED = 'Key not found: -128'

/** The device's fingerprint or face sensor, and a key pair that only its user can sign with. */
export const biometrics = {
  /** Whether there is a sensor that knows its user. */
  isAvailable: (): Promise<boolean> =>
    service.isSensorAvailable().then(
      ({ available }) => available,
      () => false,
    ),

  /** False when the user cancels; raises when the sensor doesn't recognise them. */
  async prompt(promptMessage: string): Promise<boolean> {
    return (await service.simplePrompt({ promptMessage })).success
  },

  /** Replaces an earlier pair. Yields the public key: base64 of its DER form. */
  async createKeys(): Promise<string> {
    return (await service.createKeys()).publicKey
  },

  async deleteKeys(): Promise<void> {
    await service.deleteKeys()
  },

  /** An RSA signature with SHA-256 over the text, in base64. Nothing when the user cancels; raises when it fails. */
  async sign(promptMessage: string, payload: string): Promise<string | undefined> {
    try {
      return (await service.createSignature({ promptMessage, payload })).signature
    } catch (error) {
      if (error instanceof Error && error.message === CANCELLED) return undefined
      throw error
    }
  },
}
