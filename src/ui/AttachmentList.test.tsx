/*
 * Drives the attachment list as a user would, inside a small form that holds the files and counts
 * the work under way. The file picker and the reading of files are mocked, so each test decides
 * which file arrives, how large it is and when. Refusals are read from the mocked alert, additions
 * and removals from the labels on the screen. The last test needs no screen and checks the sum of
 * the sizes by itself.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { AccessibilityInfo, Alert, Text } from 'react-native'

import { chooseFile } from '../platform/pickers'
import { AttachmentList } from './AttachmentList'
import { areTooLarge, type PickedAttachment } from './attachments'
import { TestScreen } from './TestScreen'

jest.mock('../platform/pickers')
jest.mock('../platform/files', () => ({
  // Only this uri reads as nothing, so a file can be empty although its picker reports a size of
  // 1.
  readAsBase64: async (uri: string) => (uri === 'empty.pdf' ? '' : 'Y29udGVudA=='),
}))

const alert = jest.spyOn(Alert, 'alert')
// Presses the first button of a dialog at once, as nobody is there to close it. The reset also
// drops the calls of the test before, which the counts below rely on.
beforeEach(() => alert.mockReset().mockImplementation((_title, _message, buttons) => buttons?.[0]?.onPress?.()))

const LIMIT = 15_000_000
/**
 * Takes one of the form's two places from the start, so that a single further file fills it.
 */
const held: PickedAttachment = { uri: 'a', name: 'a.pdf', file_type: 'attachment', content: '', file_size: 1 }

function Form() {
  const [attachments, setAttachments] = useState([held])
  const [running, setRunning] = useState(0)

  // A count and not a flag, since two pickers can be open at once: the first to end must not hide
  // "Busy" for the other. It also goes down when the work fails.
  function track<Result>(work: Promise<Result>) {
    setRunning((count) => count + 1)
    return work.finally(() => setRunning((count) => count - 1))
  }

  return (
    <TestScreen>
      <AttachmentList sheetTitle="Attach" attachments={attachments} max={2} onChange={setAttachments} track={track} />
      {running > 0 ? <Text>Busy</Text> : null}
    </TestScreen>
  )
}

async function pick(size: number) {
  // The doubled ending is deliberate input: the tests look for this file as "b.pdf".
  jest.mocked(chooseFile).mockResolvedValueOnce({ uri: 'b', name: 'b.pdf.pdf', type: 'application/pdf', size })
  fireEvent.press(screen.getByLabelText(/^Attach,/))
  fireEvent.press(await screen.findByText('Select Files'))
}

it('takes files up to 15 MB, and no more of them than the form allows', async () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions')
  render(<Form />)

  // One byte too many. The alert has to be awaited before looking for the tile, which would be
  // missing at this point in any case.
  await pick(LIMIT + 1)
  await waitFor(() => expect(alert).toHaveBeenCalled())
  expect(alert.mock.calls[0]?.[1]).toBe('File size should not be more than 15MB')
  expect(screen.queryByLabelText('b.pdf')).toBeNull()

  // Exactly the limit passes, though with the held file of 1 byte the list comes to 15,000,001:
  // here each file is weighed alone.
  await pick(LIMIT)
  await screen.findByLabelText('b.pdf')
  expect(screen.queryByLabelText(/^Attach,/)).toBeNull()

  // Two of two places are taken, so the button to add is gone until a removal frees one.
  fireEvent.press(screen.getByLabelText('Remove a.pdf'))
  expect(screen.queryByLabelText('a.pdf')).toBeNull()
  expect(screen.getByLabelText(/^Attach,/)).toBeTruthy()
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['b.pdf added', 'a.pdf removed'])
})

it('refuses an empty file, and one too many from a second picker', async () => {
  const picked = (name: string) => ({ uri: name, name, type: 'application/pdf', size: 1 })
  const press = async (choice: Promise<ReturnType<typeof picked>>) => {
    // Cleared first, so that the wait below sees this call and not that of an earlier press.
    jest.mocked(chooseFile).mockClear().mockReturnValueOnce(choice)
    fireEvent.press(screen.getByLabelText(/^Attach,/))
    fireEvent.press(await screen.findByText('Select Files'))
    await waitFor(() => expect(chooseFile).toHaveBeenCalled())
  }
  render(<Form />)

  await press(Promise.resolve(picked('empty.pdf')))
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1))
  // The promise's function runs at once, so this holds the real resolver before the press begins.
  let choose: (file: ReturnType<typeof picked>) => void = () => {}
  await press(new Promise((resolve) => (choose = resolve)))
  // Nothing can be sent before the file is there.
  expect(screen.getByText('Busy')).toBeTruthy()
  // Takes the last place while the first picker is still open, so "c.pdf" then meets a full list.
  await press(Promise.resolve(picked('b.pdf')))
  await screen.findByLabelText('b.pdf')
  choose(picked('c.pdf'))
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2))
  expect(alert.mock.calls.map(([, text]) => text)).toEqual([
    'empty.pdf is empty. Please choose another file.',
    'You can attach up to 2 files. Remove one to add another.',
  ])
  expect(screen.queryByLabelText('c.pdf')).toBeNull()
  expect(screen.queryByText('Busy')).toBeNull()
})

it('weighs all attachments of a request together', () => {
  const files = (...sizes: number[]) => sizes.map((file_size) => ({ file_size }))
  // 14,999,999 + 1 is just the limit and passes; one byte more does not.
  expect(areTooLarge(files(LIMIT - 1, 1))).toBe(false)
  expect(areTooLarge(files(LIMIT, 1))).toBe(true)
})
