import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'

/** A picture of the user, small enough for a weak connection. */
export interface Portrait {
  type: 'image/png' | 'image/jpeg'
  base64: string
}

const WIDTH = 300
const QUALITY = 0.8

/** The user has cropped the picture already. */
export async function shrinkPortrait({ uri, type }: { uri: string; type: string }): Promise<Portrait> {
  const picture = await ImageManipulator.manipulate(uri).resize({ width: WIDTH }).renderAsync()
  const isPng = type === 'image/png'
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG
  const { base64 = '' } = await picture.saveAsync({ base64: true, compress: QUALITY, format })
  return { type: isPng ? 'image/png' : 'image/jpeg', base64 }
}
