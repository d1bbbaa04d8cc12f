import { shareAsync } from 'expo-sharing'
import type Svg from 'react-native-svg'

import { placeFor } from './files'

/** Offers a drawing as a picture to whatever the phone can send it with. Resolves also when the user sends it nowhere. */
export async function shareDrawing(drawing: Svg, name: string, title: string): Promise<void> {
  const content = await new Promise<string>((resolve) => drawing.toDataURL(resolve))
  const file = placeFor(name)
  file.write(content, { encoding: 'base64' })
  await shareAsync(file.uri, { mimeType: 'image/png', UTI: 'public.png', dialogTitle: title })
}
