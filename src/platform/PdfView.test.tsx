/*
 * Checks which callback `PdfView` calls after one or two failures, with the library's component
 * replaced by a mock that draws nothing.
 */
import { act, render } from '@testing-library/react-native'
import Pdf from 'react-native-pdf'

import { PdfView } from './PdfView'

jest.mock('react-native-pdf', () => ({ __esModule: true, default: jest.fn(() => null) }))

/**
 * Reads the props of the latest render, so a second failure reaches the handler made after the
 * first.
 */
const shown = () => jest.mocked(Pdf).mock.lastCall![0]
const fail = (message: string) => act(async () => shown().onError?.(new Error(message)))

const wantsPassword = 'Password required or incorrect password.'

test.each([
  ['asks for the password of a kept file', true, [wantsPassword], ['password']],
  ['fetches a broken file anew before it gives up', true, ['Load pdf failed.', 'DownloadFailed'], ['error']],
  ['takes a password for an error where nobody can enter it', false, [wantsPassword, wantsPassword], ['error']],
])('%s', async (_, hasField, failures, told) => {
  const calls: string[] = []
  const onPassword = hasField ? () => calls.push('password') : undefined
  render(<PdfView source="https://files/rules.pdf" onPassword={onPassword} onFail={() => calls.push('error')} />)
  for (const message of failures) {
    // Nobody may be told before the last failure.
    expect(calls).toEqual([])
    await fail(message)
  }
  expect(calls).toEqual(told)
  // One failure leaves the copy in use; a second comes only after it was given up.
  expect(shown().source).toMatchObject({ cache: failures.length === 1 })
})
