import Constants from 'expo-constants'

const UNIQUE_ID = 'tavlo-device'

export const device = {
  platform: 'web',
  osVersion: navigator.userAgent.match(/(?:Chrome|Firefox|Version)\/(\d+)/)?.[1] ?? '0',
  bundleId: Constants.expoConfig?.extra?.identifier ?? '',
  readableVersion: Constants.expoConfig?.version ?? '',
  model: 'browser',
  get timeZone(): string {
    // Where the browser has the first, it spares loading the date formats, which delays the first screen.
    return globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone
  },
}

/** Made once for each browser. It isn't one of the application's own records, so it stays when a user logs out. */
export async function readUniqueId(): Promise<string> {
  const known = document.cookie.match(new RegExp(`${UNIQUE_ID}=([\\w-]+)`))?.[1]
  const id = known ?? Math.random().toString(36).slice(2)
  document.cookie = `${UNIQUE_ID}=${id}; max-age=31536000; path=/; SameSite=Strict`
  return id
}
