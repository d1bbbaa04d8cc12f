import { Linking } from 'react-native'

/** Hands an address to the phone: a web page, a store page, "mailto:" or "tel:". False when nothing can open it. */
export async function openLink(address: string): Promise<boolean> {
  try {
    await Linking.openURL(address)
    return true
  } catch {
    return false
  }
}
