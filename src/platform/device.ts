/*
 * Gathers what the system and the installed application tell about themselves, mostly once, when
 * the module loads. The time zone and the identifier are asked for on demand. A missing model,
 * version or identifier becomes an empty string.
 */
import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'

export const device = {
  platform: Platform.OS,
  osVersion: String(Platform.Version),
  bundleId: Application.applicationId ?? '',
  readableVersion: Application.nativeApplicationVersion ?? '',
  model: Device.modelId ?? Device.modelName ?? '',
  /** Read anew each time: a phone travels. */
  get timeZone(): string {
    return Intl.DateTimeFormat().resolvedOptions().timeZone
  },
}

export async function readUniqueId(): Promise<string> {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()
  return id ?? ''
}
