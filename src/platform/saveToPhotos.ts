import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { Platform } from 'react-native'

/** Android 11 and later let every application add pictures. */
const asksNobody = Platform.OS === 'android' && Number(Platform.Version) >= 30

/** Adds a picture to the user's own photos, if they let the application. */
export async function saveToPhotos(uri: string): Promise<void> {
  if (asksNobody || (await requestPermissionsAsync(true)).granted) await Asset.create(uri)
}
