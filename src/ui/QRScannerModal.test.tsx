/*
 * Plays a camera that keeps reporting codes, and checks how many of them the scanner passes on.
 * The scanner is shown, hidden and shown again by rerendering, so its state survives between
 * openings.
 */
import { act, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'

import { CodeReader } from '../platform/CodeReader'
import { mayUseCamera } from '../platform/pickers'
import { QRScannerModal } from './QRScannerModal'

jest.mock('../platform/pickers')
// Draws nothing, but records its props, through which the test reports codes.
jest.mock('../platform/CodeReader', () => ({ CodeReader: jest.fn(() => null) }))

const insets = { top: 0, right: 0, bottom: 0, left: 0 }
const onSuccess = jest.fn()
const scanner = (visible: boolean) => (
  <SafeAreaProvider initialMetrics={{ frame: { x: 0, y: 0, width: 360, height: 640 }, insets }}>
    <QRScannerModal visible={visible} onClose={() => {}} onSuccess={onSuccess} />
  </SafeAreaProvider>
)

/** The camera reports the code in view many times, and goes on while the scanner slides away. */
const see = (code: string) => act(async () => jest.mocked(CodeReader).mock.lastCall?.[0].onRead(code))

it('gives one code for each opening', async () => {
  jest.mocked(mayUseCamera).mockResolvedValue(true)
  render(scanner(true))
  await see('office')
  await see('office')
  // Dropped although it is a new code: this opening has already given its one.
  await see('other')
  screen.rerender(scanner(false))
  // The mock still holds the props of its last render, so a code can arrive after hiding.
  await see('office')
  screen.rerender(scanner(true))
  await see('desk')
  expect(onSuccess.mock.calls).toEqual([[{ data: 'office' }], [{ data: 'desk' }]])
})
