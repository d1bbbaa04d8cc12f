import { type ReactElement, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { WebView as PhoneWebView } from 'react-native-webview'

import { originOf } from './originOf'

/** A page that has posted something, and how to answer it. */
export interface Sender {
  /** Such as "https://pages.example". */
  origin: string
  /** The page receives the text as a "message" event, unless one of another origin has taken its place. */
  answer: (text: string) => void
}

export interface WebViewProps {
  source: string
  /** Asked before the page goes anywhere by itself: by a link, a redirect or a script. */
  mayLoad: (address: string) => boolean
  /** The origins whose pages may use the position and the camera, once the application may. */
  trusted: string[]
  /** Runs in every page once it has loaded. */
  script?: string
  /** Told when a page has come, with its address. A page with which the server reports an error isn't one. */
  onShown?: (address: string) => void
  /** Told when nothing has come, or only the report of an error. */
  onFail?: () => void
  /** Also called when a page could not be loaded. */
  onLoadEnd: (address: string) => void
  /** Takes what pages post with `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string, sender: Sender) => void
  /** Takes the place of a page that could not be loaded. A browser shows a notice of its own. */
  renderFailure?: (reload: () => void) => ReactElement
}

/** Milliseconds. Android says of every page that it has come, and right afterwards of some that they haven't. */
const SECOND_THOUGHTS = 100

/** The pages that the application is used with listen there. */
const LISTENER = Platform.OS === 'android' ? 'document' : 'window'

const answerScript = (origin: string, text: string) => `
  if (location.origin === ${JSON.stringify(origin)})
    ${LISTENER}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }));
  true`

/** Web pages inside the application, in a view that fills the space it is given. */
export function WebView(props: WebViewProps) {
  const { source, mayLoad, trusted, script, onShown, onFail, onLoadEnd, onMessage, renderFailure } = props
  const view = useRef<PhoneWebView>(null)
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isRefused = useRef(false)
  const [process, setProcess] = useState(0)

  function receive(text: string, address: string) {
    const origin = originOf(address)
    onMessage?.(text, {
      origin,
      answer: (answer) => view.current?.injectJavaScript(answerScript(origin, answer)),
    })
  }

  return (
    <PhoneWebView
      key={process}
      ref={view}
      source={{ uri: source }}
      // Without this the library hands addresses of other schemes to the phone before anybody is asked.
      originWhitelist={['*']}
      // An iPhone also asks about the first address, which it may have encoded, and about frames inside the page.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isTopFrame === false || [source, encodeURI(source)].includes(url) || mayLoad(url)
      }
      // The phone may end the page's process while another application is in front.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => setProcess((count) => count + 1)}
      injectedJavaScript={script}
      renderError={renderFailure && (() => renderFailure(() => view.current?.reload()))}
      onLoad={({ nativeEvent: { url } }) => {
        if (!isRefused.current) arrival.current = setTimeout(() => onShown?.(url), SECOND_THOUGHTS)
        isRefused.current = false
      }}
      onError={() => {
        clearTimeout(arrival.current)
        onFail?.()
      }}
      // This event comes before `onLoad`, which the page with the server's error brings, too.
      onHttpError={() => {
        isRefused.current = true
        onFail?.()
      }}
      onLoadEnd={({ nativeEvent }) => onLoadEnd(nativeEvent.url)}
      onMessage={onMessage && (({ nativeEvent }) => receive(nativeEvent.data, nativeEvent.url))}
      // On Android the build's own client reads here which sites may use the position and the camera. An iPhone asks
      // the user for each site.
      nativeID={trusted.join(' ')}
      geolocationEnabled
      mixedContentMode="never"
      // An iPhone would keep the cookies for the next user. Android can forget them at the logout.
      incognito={Platform.OS === 'ios'}
      setSupportMultipleWindows={false}
      allowsFullscreenVideo
    />
  )
}
