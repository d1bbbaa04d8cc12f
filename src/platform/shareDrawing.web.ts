import type { RefObject } from 'react'

import { bugsnagNotify } from './crashReports'
import { download, downloadAsBase64 } from './download'
import { offerFile } from './sharing.web'

/** What react-native-svg draws with in a browser. */
interface Drawing {
  elementRef: RefObject<SVGSVGElement | null>
  toDataURL: (take: (base64: string) => void, size: { width: number; height: number }) => void
}

/** In pixels; as large as on the screen it would be too coarse to print. */
const SIDE = 600

/** A drawing that becomes a picture loses the pictures in it that stand elsewhere. */
async function embed(picture: SVGImageElement): Promise<void> {
  const content = await downloadAsBase64(picture.href.baseVal)
  picture.setAttribute('href', `data:image/png;base64,${content}`)
}

export async function shareDrawing(drawing: Drawing, name: string, title: string): Promise<void> {
  const pictures = drawing.elementRef.current?.querySelectorAll('image') ?? []
  await Promise.all(Array.from(pictures, embed)).catch(bugsnagNotify)
  const content = await new Promise<string>((resolve) => drawing.toDataURL(resolve, { width: SIDE, height: SIDE }))
  await offerFile(await download(`data:image/png;base64,${content}`), name, title)
}
