/*
 * Checks which questions DialogHost drops, keeps or answers, with fake timers in place of the
 * fade. Each test renders the host first, since it starts to take questions in an effect on
 * mounting, then asks through confirm and presses a button. An answer arrives only once
 * CLOSING_TIME has passed, so the results are read after fade.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'

import { navigator } from '../platform/navigation'
import { DialogHost } from './DialogHost'
import { CLOSING_TIME, confirm } from './dialogs'

/** Asks each question while the one before is still open. Yields what has been agreed to. */
function askAtOnce(...questions: string[]) {
  // Filled later, as the promises resolve; the caller holds the same array and sees what is added.
  const agreed: string[] = []
  const ask = (question: string) => void confirm(question).then((isSure) => isSure && agreed.push(question))
  act(() => questions.forEach(ask))
  return { agreed, ask: (question: string) => act(() => ask(question)) }
}

/**
 * The async variant also lets promise callbacks run, so agreed is filled before it is compared.
 */
const fade = () => act(() => jest.advanceTimersByTimeAsync(CLOSING_TIME))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

it('asks nothing more about what the user has just agreed to', async () => {
  render(<DialogHost />)
  const { agreed, ask } = askAtOnce('Approve?', 'Approve?', 'Reject?')
  fireEvent.press(screen.getByText('Yes'))
  ask('Approve?')
  await fade()
  expect(screen.queryByText(/Approve|Reject/)).toBeNull()
  expect(agreed).toEqual(['Approve?'])
})

it('asks again after "Cancel", however quickly', async () => {
  render(<DialogHost />)
  const { agreed, ask } = askAtOnce('Approve?')
  fireEvent.press(screen.getByText('Cancel'))
  // The declined question is still fading, but it has an answer and so no longer counts as a
  // duplicate.
  ask('Approve?')
  await fade()
  fireEvent.press(screen.getByText('Yes'))
  await fade()
  expect(agreed).toEqual(['Approve?'])
})

it('hears what was agreed to, though a message opens while the question fades', async () => {
  jest.spyOn(navigator, 'isReady').mockReturnValue(true)
  const show = (params: object) =>
    jest.spyOn(navigator, 'getRootState').mockReturnValue({ routes: [{ params }] } as never)
  show({ scene: 'TimeTrackingListContainer' })
  render(<DialogHost />)
  const { agreed } = askAtOnce('Start your break?')
  fireEvent.press(screen.getByText('Yes'))
  show({ scene: 'InboxContainer' })
  await fade()
  expect(agreed).toEqual(['Start your break?'])
})
