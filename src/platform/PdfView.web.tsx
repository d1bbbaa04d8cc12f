import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ActivityIndicator, useWindowDimensions } from 'react-native'

import { t } from '../texts/translator'
import type { PdfFile } from './openPdf'
import type { PdfViewProps } from './PdfView'

/**
 * The library lays the text of a page over its picture, for who marks it or has it read out. These are the rules that it
 * counts on.
 */
const TEXT_RULES = `
  .hiddenCanvasElement { display: none; }
  .textLayer {
    --scale-round-x: 1px;
    --scale-round-y: 1px;
    --font-scale: calc(var(--total-scale-factor) * var(--min-font-size));
    position: absolute;
    inset: 0;
    overflow: clip;
    line-height: 1;
    text-size-adjust: none;
    forced-color-adjust: none;
    transform-origin: 0 0;
  }
  .textLayer[data-main-rotation='90'] { transform: rotate(90deg) translateY(-100%); }
  .textLayer[data-main-rotation='180'] { transform: rotate(180deg) translate(-100%, -100%); }
  .textLayer[data-main-rotation='270'] { transform: rotate(270deg) translateX(-100%); }
  .textLayer :is(span, br) {
    position: absolute;
    color: transparent;
    white-space: pre;
    cursor: text;
    transform-origin: 0 0;
  }
  .textLayer .markedContent { top: 0; height: 0; }
  .textLayer span:not(.markedContent) {
    font-size: calc(var(--font-scale) * var(--font-height));
    transform: rotate(var(--rotate, 0deg)) scaleX(var(--scale-x, 1)) scale(calc(1 / var(--min-font-size)));
  }
`

interface PageProps {
  file: PdfFile
  number: number
  windowWidth: number
  onFail: () => void
}

/** A page takes its place from the start, but is drawn only near the screen. */
function Page({ file, number, windowWidth, onFail }: PageProps) {
  const place = useRef<HTMLDivElement>(null)
  const fail = useEffectEvent(onFail)

  // Enlarging the page in the browser changes the window's width, too.
  useEffect(() => {
    const box = place.current
    if (!box) return
    let drawing = new AbortController()
    const observer = new IntersectionObserver(
      (changes) => {
        drawing.abort()
        if (!changes.at(-1)?.isIntersecting) return
        drawing = new AbortController()
        const { signal } = drawing
        file.draw(number, box, signal).catch(() => signal.aborted || fail())
      },
      { root: box.parentElement, rootMargin: '100% 0px' },
    )
    observer.observe(box)
    return () => {
      observer.disconnect()
      drawing.abort()
    }
  }, [file, number, windowWidth])

  return (
    <div ref={place} style={{ position: 'relative', marginBottom: 10, background: '#fff', aspectRatio: file.ratio }} />
  )
}

/** Draws the pages itself: a browser's own viewer tells nothing about passwords, and those of phones show no file in a frame. */
export function PdfView({ source, password, onPassword, onShown, onFail }: PdfViewProps) {
  const { width } = useWindowDimensions()
  const [file, setFile] = useState<PdfFile>()
  const show = useEffectEvent((file: PdfFile) => {
    setFile(file)
    onShown?.()
  })
  const fail = useEffectEvent((error: unknown) => {
    const wantsPassword = error instanceof Error && error.name === 'PasswordException'
    if (wantsPassword && onPassword) onPassword()
    else onFail()
  })

  useEffect(() => {
    const leaving = new AbortController()
    const { signal } = leaving
    import('./openPdf')
      .then(({ openPdf }) => openPdf(source, password, signal))
      .then(show)
      .catch((error) => signal.aborted || fail(error))
    return () => {
      leaving.abort()
      setFile(undefined)
    }
  }, [source, password])

  return (
    <div
      role="region"
      aria-label={t('common.document')}
      tabIndex={0}
      style={{ flex: '1 1 0', overflowY: 'auto', background: '#eee' }}
    >
      <style>{TEXT_RULES}</style>
      {file ? (
        Array.from({ length: file.pageCount }, (_, index) => (
          <Page key={index} file={file} number={index + 1} windowWidth={width} onFail={onFail} />
        ))
      ) : (
        <ActivityIndicator aria-label={t('accessibility.loading')} size="large" color="gray" style={{ margin: 40 }} />
      )}
    </div>
  )
}
