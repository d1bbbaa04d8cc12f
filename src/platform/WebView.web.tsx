import { useEffect, useRef } from 'react'

import { t } from '../texts/translator'
import { originOf } from './originOf'
import type { WebViewProps } from './WebView'

type Page = Window & { ReactNativeWebView?: { postMessage: (text: string) => void } }

/** All that payments, sign-ins and modules need, but not to put another page in the application's place. */
const MAY = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
  'allow-storage-access-by-user-activation',
].join(' ')

/** Whether the server has sent an error in place of a page. Safari doesn't tell. */
const isRefusal = ({ performance }: Page) =>
  performance.getEntriesByType('navigation').some((entry) => Number(Object(entry).responseStatus) >= 400)

/**
 * A frame. The browser lets the application look into pages of its own origin alone: those of others can't post anything,
 * go where they like inside it, and are taken to have come.
 */
export function WebView(props: WebViewProps) {
  const { source, trusted, script, onShown, onFail, onLoadEnd } = props
  const latest = useRef(props)
  useEffect(() => {
    latest.current = props
  })

  function report(page: Page | null | undefined) {
    const isEmpty = page ? page.location.href === 'about:blank' : originOf(source) === location.origin
    if (isEmpty) return
    if (page && isRefusal(page)) onFail?.()
    else onShown?.(page?.location.href ?? source)
  }

  function prepare(page: Page) {
    const { document, navigation, location } = page
    page.ReactNativeWebView = {
      postMessage: (text) =>
        latest.current.onMessage?.(text, {
          origin: location.origin,
          answer: (answer) => page.postMessage(answer, location.origin),
        }),
    }
    navigation?.addEventListener('navigate', (event) => {
      const { url, sameDocument } = event.destination
      if (!sameDocument && !latest.current.mayLoad(url)) event.preventDefault()
    })
    if (!script) return
    const element = document.createElement('script')
    element.textContent = script
    document.head.append(element)
  }

  return (
    <iframe
      src={source}
      allow={`geolocation ${trusted.join(' ')}; camera ${trusted.join(' ')}; fullscreen`}
      sandbox={MAY}
      onLoad={({ currentTarget: frame }) => {
        const page = frame.contentDocument?.defaultView
        if (page) prepare(page)
        // A video has no title of its own.
        frame.title = page?.document.title || t('common.document')
        report(page)
        onLoadEnd(page?.location.href ?? source)
      }}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
