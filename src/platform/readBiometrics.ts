import { biometrics } from './biometrics'
import { storage } from './storage'

/**
 * Whether the device can sign its user in with biometrics, and whether they have switched that on. A phone restored from
 * a backup remembers the switch, but not the keys: it is off there.
 */
export async function readBiometrics(): Promise<{ isAvailable: boolean; isOn: boolean }> {
  const [isAvailable, isEnabled] = await Promise.all([biometrics.isAvailable(), storage.get('biometric_enabled')])
  return { isAvailable, isOn: isAvailable && isEnabled === true && (await biometrics.hasKeys()) }
}
