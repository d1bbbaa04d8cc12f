import { Linking } from 'react-native'

/** Addresses of other kinds, such as "javascript:", would run in the application's place. */
const OPENED = ['http:', 'https:', 'mailto:', 'tel:']

/** Opens an address beside the application. False when nothing can open it. */
export async function openLink(address: string): Promise<boolean> {
  if (!URL.canParse(address) || !OPENED.includes(new URL(address).protocol)) return false
  await Linking.openURL(address)
  return true
}
