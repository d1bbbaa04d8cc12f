import { openBrowserAsync } from 'expo-web-browser'

import { MINI_APPS, settings } from './configuration'
import { encryptData } from './encryptData'

/** Whether the company shares a key with partners. */
export const hasMiniApps = settings.partnerKey !== ''

/** Opens a partner's mini-app over the application. The partner learns who the user is from the sealed record alone. */
export async function openMiniApp(id: string, { email, name }: { email: string; name: string }): Promise<void> {
  const payload = encodeURIComponent(encryptData({ email, name }))
  await openBrowserAsync(`${MINI_APPS}/${encodeURIComponent(id)}?payload=${payload}`)
}
