import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import initSqlJs from 'sql.js'

import { atHand, type Reply } from '../api/reply'
import { asPhoneDatabase } from '../platform/asPhoneDatabase'
import { keepInput } from '../platform/keptInput'
import { createAppStore } from '../reducers/store'
import { draftOwner, draftStore } from './draftStore'
import { useDraft } from './useDraft'

const mockFile = initSqlJs().then(({ Database }) => asPhoneDatabase(new Database()))
jest.mock('expo-sqlite', () => ({ openDatabaseAsync: () => mockFile }))

const drafts = draftStore<{ description: string }>('LeaveSchema')
const owner = draftOwner('')
const listed = async () => (await drafts.list(owner)).map(({ may_be_sent }) => may_be_sent)

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createAppStore()}>{children}</Provider>

/** A form in which something has just been entered. */
const openForm = (id?: number) =>
  renderHook(
    () =>
      useDraft({
        drafts,
        begun: { id, request: 'new' },
        isChanged: true,
        write: () => ({ content: { description: 'Changed' } }),
      }),
    { wrapper },
  )

const arrived = atHand(undefined)
const refused: Reply = { ok: false, body: {}, message: '' }
const lost: Reply = { ok: false, message: '' }

afterEach(async () => {
  for (const { id } of await drafts.list(owner)) await drafts.remove(id)
})

test.each([
  ['arrives', arrived, []],
  ['is refused', refused, [false]],
  ['gets no reply', lost, [true]],
])('a request that %s while the application is locked', async (_, reply, expected) => {
  for (const [isDraft, isEarly] of [
    [false, false],
    [false, true],
    [true, false],
    [true, true],
  ]) {
    const form = openForm(isDraft ? await drafts.save(owner, undefined, { description: '' }) : undefined)
    let answer: (reply: Reply) => void = () => {}
    const sending = form.result.current.send(() => new Promise((resolve) => (answer = resolve)))
    // The lock may come before the answer, or with it.
    if (isEarly) {
      await keepInput()
      expect(await listed()).toEqual([true])
    }
    const keeping = keepInput()
    answer(reply)
    await Promise.all([sending, keeping])
    expect(await listed()).toEqual(expected)
    expect(await keepInput()).toBe(reply !== arrived)
    expect(await listed()).toEqual(expected)
    form.unmount()
    for (const { id } of await drafts.list(owner)) await drafts.remove(id)
  }
})

test('whoever opens or saves a draft hears that it may have been sent, also from another form', async () => {
  const id = await drafts.save(owner, undefined, { description: '' })
  const [first, second] = [openForm(id), openForm(id)]
  expect(await first.result.current.mayBeSent()).toBe(false)
  await first.result.current.send(async () => lost)
  // The server has refused only the second attempt.
  await first.result.current.send(async () => refused)
  expect(await second.result.current.mayBeSent()).toBe(true)
  await openForm(id).result.current.save()
  expect(await listed()).toEqual([true])

  const third = openForm(id)
  await first.result.current.send(async () => arrived)
  expect(await listed()).toEqual([])
  expect(await third.result.current.mayBeSent()).toBe(true)
})

test('forms that are kept at the same moment are all kept', async () => {
  openForm()
  openForm()
  expect(await keepInput()).toBe(true)
  expect(await listed()).toEqual([false, false])
})
