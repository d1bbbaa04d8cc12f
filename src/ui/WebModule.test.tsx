/*
 * Tests `WebModule` against a mocked web view, whose properties stand for both sides: the tests
 * read what the component passes down and call its handlers as the library would. They cover which
 * messages reach the screen, when a linked page opens, and which origins end up in `nativeID`.
 * `openModule` renders, and `load` plays the events of a page and then lets the timers run.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { WebView } from 'react-native-webview'

import { AppConfig } from '../platform/configuration'
import { originOf } from '../platform/originOf'
import { WebModule } from './WebModule'

// The phone draws it; here its properties tell what it would show and whom it would call. Only what it shows after a failure
// is always there.
jest.mock('react-native-webview', () => ({ WebView: (props: { renderError: () => unknown }) => props.renderError() }))

const START = 'https://module.example/sign-in?key=1'

/**
 * Returns a function instead of the properties, because each render makes new ones: call it again
 * after every step, or stale handlers and an old `source` are used.
 */
function openModule(more: Partial<Parameters<typeof WebModule>[0]>) {
  const { UNSAFE_getByType } = render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <WebModule
        title="Module"
        start={{ data: { url: START }, isCurrent: true, reload: () => {} }}
        firebase={firebase}
        closeEvent="click_close_module"
        {...more}
      />
    </SafeAreaProvider>,
  )
  return () => UNSAFE_getByType(WebView).props
}

const insets = { top: 0, left: 0, right: 0, bottom: 0 }
const firebase = { sceneName: 'module_screen', className: 'ModuleScreen', logEvent: 'view_module_screen' }

// A message is heard only if its text parses as JSON and its page has the start page's origin. The
// path may differ, but not the scheme, and a host that merely begins alike doesn't count. The JSON
// value `null` is a message too, unlike the broken `{`.
it.each([
  ['{"event":"getCurrentPosition"}', 'https://module.example/shifts', [{ event: 'getCurrentPosition' }]],
  ['null', 'https://module.example/', [null]],
  ['{', 'https://module.example/', []],
  ['{"event":"getCurrentPosition"}', 'https://module.example.attacker.example/', []],
  ['{"event":"getCurrentPosition"}', 'http://module.example/', []],
  ['{"event":"getCurrentPosition"}', 'null', []],
])('hands %s from %s to the screen: %j', (data, url, heard) => {
  const messages: unknown[] = []
  const page = openModule({ onMessage: (message) => messages.push(message) })
  page().onMessage({ nativeEvent: { data, url } })
  expect(messages).toEqual(heard)
})

type Page = ReturnType<ReturnType<typeof openModule>>

/** What the library tells of a page, first that it has come and then that it hasn't, as on an Android phone. */
const told = {
  // `onLoadEnd` follows success and failure alike, so it can't tell the two apart by itself.
  come: (page: Page, url: string) => {
    page.onLoad({ nativeEvent: { url } })
    page.onLoadEnd({ nativeEvent: { url } })
  },
  failed: (page: Page, url: string) => {
    page.onError({ nativeEvent: { url } })
    page.onLoadEnd({ nativeEvent: { url } })
  },
  // The server did answer, with an error status; this alone doesn't end the load.
  refused: (page: Page, url: string) => page.onHttpError({ nativeEvent: { url, statusCode: 503 } }),
}

/** Has the page on the screen end its load in one of these ways. */
async function load(page: Page, url: string, ...ways: (keyof typeof told)[]) {
  // All the ways of one load run in one `act` on the same properties, with no render between them.
  await act(async () => ways.forEach((way) => told[way](page, url)))
  // A separate step, so that timers set by the events or the render after them exist by now.
  await act(async () => jest.runOnlyPendingTimers())
}

// `load` needs fake timers to run what is pending without waiting.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// What counts is the origin the first page has reached, not the one it started from: the second
// link opens because the sign-in led to its host. A link to another origin, or one that is no full
// address, leaves the start page in place.
it.each([
  ['https://module.example/shifts/7', START, 'https://module.example/shifts/7'],
  ['https://rosters.example/shifts/7', 'https://rosters.example/home', 'https://rosters.example/shifts/7'],
  ['https://attacker.example/shifts/7', START, START],
  ['shifts/7', START, START],
])('goes on to the linked page %s once the first has led to %s: %s', async (linkedUrl, reached, shown) => {
  const page = openModule({ linkedUrl })
  // The link isn't opened at once; the start page comes first.
  expect(page().source).toEqual({ uri: START })
  await load(page(), reached, 'come')
  expect(page().source).toEqual({ uri: shown })
})

// The empty address of the iPhone case is passed on as it is, since the default `START` replaces
// only `undefined`. On Android the failed page is first reported as come, which must not settle
// the module's origin.
it.each<[string, boolean, Parameters<typeof load>[2][], string?]>([
  ['comes', false, []],
  ['fails on an iPhone', true, ['failed'], ''],
  ['fails on an Android phone', true, ['come', 'failed']],
  ['is refused', false, ['refused', 'come'], 'https://rosters.example/home'],
])('lets the module use the position and the camera when the first page %s', async (_, isAgain, ways, url = START) => {
  const reload = jest.fn()
  const page = openModule({ start: { data: { url: START }, isCurrent: true, reload } })
  await load(page(), url, ...ways)
  // The button belongs to the view after a failure. The mock always draws that view, so the press
  // doesn't prove that it would show.
  if (isAgain) fireEvent.press(screen.getByText('Try again'))
  expect(reload).toHaveBeenCalledTimes(isAgain ? 1 : 0)
  // The first page to come after the attempts settles the origin; the stranger loaded next must
  // not be added or take its place.
  await load(page(), 'https://rosters.example/home', 'come')
  await load(page(), 'https://stranger.example/', 'come')
  // The API's origin and the module's, separated by a space.
  expect(page().nativeID).toBe(`${originOf(AppConfig.API_URL)} https://rosters.example`)
})
