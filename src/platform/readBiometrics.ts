import { biometrics } from './biometrics'
import { storage } from './storage'

interface Found {
  isAvailable: boolean
  isOn: boolean
  /**
   * The sign-in with biometrics was on, but its keys have gone: another finger was added, or the phone was restored
   * from a backup.
   */
  isLost: boolean
}

/** Whether the device can sign its user in with biometrics, and whether they have switched that on. */
export async function readBiometrics(): Promise<Found> {
  const [isAvailable, isEnabled] = await Promise.all([biometrics.isAvailable(), storage.get('biometric_enabled')])
  if (!isAvailable || !isEnabled) return { isAvailable, isOn: false, isLost: false }
  const isOn = await biometrics.hasKeys()
  return { isAvailable, isOn, isLost: !isOn }
}
