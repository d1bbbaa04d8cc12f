/*
 * Draws a picked picture onto a canvas of fixed size, filling it and cutting off what sticks out,
 * and returns the result as bare base64.
 */
import type { PickedFile } from './pickers'
import type { Portrait } from './portrait'

const WIDTH = 300
const HEIGHT = 400
const QUALITY = 0.8

/** A browser doesn't let the user crop a picture: the middle of it shows. */
export async function shrinkPortrait({ uri, type }: PickedFile): Promise<Portrait> {
  const picture = new Image()
  picture.src = uri
  await picture.decode()
  // The larger ratio leaves no gap: 1200 by 800 gives max(0.25, 0.5), so 600 by 400, drawn from
  // -150 across.
  const scale = Math.max(WIDTH / picture.width, HEIGHT / picture.height)
  const [width, height] = [picture.width * scale, picture.height * scale]

  const canvas = document.createElement('canvas')
  canvas.width = WIDTH
  canvas.height = HEIGHT
  const context = canvas.getContext('2d')
  if (context) context.imageSmoothingQuality = 'high'
  context?.drawImage(picture, (WIDTH - width) / 2, (HEIGHT - height) / 2, width, height)

  const format = type === 'image/png' ? type : 'image/jpeg'
  return { type: format, base64: canvas.toDataURL(format, QUALITY).replace(/^.*?,/, '') }
}
