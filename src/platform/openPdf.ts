/// <reference types="expo/types/metro-require" />
import { getDocument, GlobalWorkerOptions, TextLayer } from 'pdfjs-dist/legacy/build/pdf.mjs'

/** Phones give a canvas no more pixels than these. */
const MOST_PIXELS = 16_000_000

/** What some files count on: fonts and tables of characters that they don't bring along, and readers of scanned pictures. */
const supplies = {
  cMapUrl: require.context('../../node_modules/pdfjs-dist/cmaps', false, /\.bcmap$/),
  standardFontDataUrl: require.context('../../node_modules/pdfjs-dist/standard_fonts', false, /\.(pfb|ttf)$/),
  wasmUrl: require.context('../../node_modules/pdfjs-dist/wasm', false, /\.wasm$/),
}

class Supplies {
  async fetch({ kind, filename }: { kind: keyof typeof supplies; filename: string }) {
    const response = await fetch(supplies[kind](`./${filename}`))
    return new Uint8Array(await response.arrayBuffer())
  }
}

/** Opens a PDF file, until the signal closes it. Fails with a PasswordException when the password is missing or wrong. */
export async function openPdf(url: string, password: string | undefined, signal: AbortSignal) {
  signal.throwIfAborted()
  const worker = new Worker(new URL('./pdfWorker', location.href))
  GlobalWorkerOptions.workerPort = worker
  const task = getDocument({ url, password, BinaryDataFactory: Supplies })
  signal.addEventListener('abort', async () => {
    await task.destroy()
    worker.terminate()
  })
  const failure = new Promise<never>((_, reject) => worker.addEventListener('error', reject))
  const file = await Promise.race([task.promise, failure])
  const first = (await file.getPage(1)).getViewport({ scale: 1 })

  /** Fills an element with a page, as wide as the element and as sharp as the screen, until the signal empties it. */
  async function draw(number: number, box: HTMLElement, signal: AbortSignal) {
    const page = await file.getPage(number)
    signal.throwIfAborted()
    const { width, height } = page.getViewport({ scale: 1 })
    box.style.aspectRatio = String(width / height)
    const scale = box.clientWidth / width
    const sharp = page.getViewport({
      scale: Math.min(scale * devicePixelRatio, Math.sqrt(MOST_PIXELS / (width * height))),
    })

    const canvas = document.createElement('canvas')
    canvas.width = sharp.width
    canvas.height = sharp.height
    Object.assign(canvas.style, { display: 'block', width: '100%' })
    const text = document.createElement('div')
    text.className = 'textLayer'
    text.style.setProperty('--total-scale-factor', String(scale))
    box.replaceChildren(canvas, text)

    const picture = page.render({ canvas, viewport: sharp })
    const words = new TextLayer({
      textContentSource: page.streamTextContent(),
      container: text,
      viewport: page.getViewport({ scale }),
    })
    signal.addEventListener('abort', () => {
      picture.cancel()
      words.cancel()
      box.replaceChildren()
      // Some browsers keep the pixels for long otherwise.
      canvas.width = 0
    })
    await Promise.all([picture.promise, words.render()])
  }

  return { pageCount: file.numPages, ratio: first.width / first.height, draw }
}

export type PdfFile = Awaited<ReturnType<typeof openPdf>>
