/*
 * Drives `LoadedList` together with `useLoad` through first load, refresh, failure and retry.
 * Where the moment matters, a test holds the reply back and resolves it by hand, so that it can
 * look at the screen both while a request runs and after it ends. What counts is which of a few
 * known texts are on the screen, and whether the refresh control spins.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { RefreshControl, Text } from 'react-native'

import { recordsChanged, useRecordChanges } from '../api/recordChanges'
import { atHand, type Reply } from '../api/reply'
import { useLoad } from '../api/useLoad'
import { LoadedList } from './LoadedList'

const silence: Reply<string[]> = { ok: false, message: 'Not now' }
const refusal: Reply<string[]> = { ok: false, message: 'Not yours', body: { status: 403 } }
const EMPTY = 'Nothing is here yet'

function Names({ ask }: { ask: () => Promise<Reply<string[]>> }) {
  const names = useLoad(ask)
  useRecordChanges(names.reload)
  return <LoadedList load={names} items={names.data} keyOf={String} renderItem={(name) => <Text>{name}</Text>} />
}

const control = () => screen.UNSAFE_getByType(RefreshControl).props
/** Those of some texts that are to be seen. */
const seen = (...texts: string[]) => texts.filter((text) => screen.queryByText(text))
/**
 * `seen` keeps this order whatever the order on the screen, so the expected lists below have to
 * follow it.
 */
const all = ['Aina', 'Not now', 'Not yours', EMPTY]

it.each([
  ['keeps its rows without an answer', silence, ['Aina', 'Not now']],
  ['keeps nothing that the server refuses to hand out again', refusal, ['Not yours']],
  ['says that it is empty once the server has said so', atHand([]), [EMPTY]],
])('%s', async (_, reply, texts) => {
  // Each request puts its own resolver here, so a call answers the latest one: the first load,
  // then the refresh, then the retry.
  let answer: (reply: Reply<string[]>) => void = () => {}
  const ask = () => new Promise<Reply<string[]>>((resolve) => (answer = resolve))
  render(<Names ask={ask} />)
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  expect(seen(...all)).toEqual([])
  await act(async () => answer(atHand(['Aina'])))

  act(() => control().onRefresh())
  expect(control().refreshing).toBe(true)
  expect(seen(...all)).toEqual(['Aina'])
  await act(async () => answer(reply))
  expect(control().refreshing).toBe(false)
  expect(seen(...all)).toEqual(texts)

  if (reply.ok) return
  fireEvent.press(screen.getByText('Try again'))
  // The message goes as soon as the retry starts; the rows stay meanwhile only if the failure
  // wasn't a refusal.
  expect(seen(...all)).toEqual(reply === silence ? ['Aina'] : [])
  // Where there are no rows, a spinner stands in their place.
  expect(control().refreshing).toBe(reply === silence)
  await act(async () => answer(atHand(['Aina'])))
  expect(seen(...all)).toEqual(['Aina'])
})

it('shows what the device has kept, though the server refuses to list it', async () => {
  function KeptNames() {
    const names = useLoad(async () => refusal)
    return (
      <LoadedList
        load={names}
        areKept
        items={names.data ?? ['Aina']}
        keyOf={String}
        renderItem={(name) => <Text>{name}</Text>}
      />
    )
  }
  render(<KeptNames />)
  // Lets the refusal arrive and the list draw it.
  await act(async () => {})
  expect(seen(...all)).toEqual(['Aina', 'Not yours'])
})

it('shows what comes slowly to somebody who keeps returning to the application, and asks once more', async () => {
  const answers: ((reply: Reply<string[]>) => void)[] = []
  const ask = () => new Promise<Reply<string[]>>((resolve) => answers.push(resolve))
  render(<Names ask={ask} />)
  // Three changes while the first request is still open add up to one further request, as the
  // count at the end shows.
  for (let returns = 0; returns < 3; returns++) act(() => recordsChanged('others'))
  await act(async () => answers[0]?.(atHand(['Aina'])))
  expect(seen(...all)).toEqual(['Aina'])
  await act(async () => answers[1]?.(atHand([])))
  expect(seen(...all)).toEqual([EMPTY])
  expect(answers).toHaveLength(2)
})
