import { act, render } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { WebView } from 'react-native-webview'

import { AppConfig } from '../platform/configuration'
import { originOf } from '../platform/originOf'
import { WebModule } from './WebModule'

// The phone draws it; here its properties tell what it would show and whom it would call.
jest.mock('react-native-webview', () => ({ WebView: () => null }))

const START = 'https://module.example/sign-in?key=1'

function openModule(more: Partial<Parameters<typeof WebModule>[0]>) {
  const screen = render(
    <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 390, height: 844 }, insets }}>
      <WebModule
        title="Module"
        start={{ data: { url: START } }}
        firebase={firebase}
        closeEvent="click_close_module"
        {...more}
      />
    </SafeAreaProvider>,
  )
  return () => screen.UNSAFE_getByType(WebView).props
}

const insets = { top: 0, left: 0, right: 0, bottom: 0 }
const firebase = { sceneName: 'module_screen', className: 'ModuleScreen', logEvent: 'view_module_screen' }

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

it.each([
  ['https://module.example/shifts/7', START, 'https://module.example/shifts/7'],
  ['https://rosters.example/shifts/7', 'https://rosters.example/home', 'https://rosters.example/shifts/7'],
  ['https://attacker.example/shifts/7', START, START],
  ['shifts/7', START, START],
])('goes on to the linked page %s once the first has led to %s: %s', (linkedUrl, reached, shown) => {
  const page = openModule({ linkedUrl })
  expect(page().source).toEqual({ uri: START })
  act(() => page().onLoadEnd({ nativeEvent: { url: reached } }))
  expect(page().source).toEqual({ uri: shown })
})

it.each([
  [START, 'https://module.example'],
  ['https://rosters.example/home', 'https://rosters.example'],
])('once the first page has led to %s, %s and the company may use the position and the camera', (reached, origin) => {
  const page = openModule({})
  act(() => page().onLoadEnd({ nativeEvent: { url: reached } }))
  expect(page().nativeID).toBe(`${originOf(AppConfig.API_URL)} ${origin}`)
})
