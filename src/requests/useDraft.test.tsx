/*
 * Renders `useDraft` in small forms against one in-memory database and checks which drafts remain,
 * and whether they are marked as perhaps sent. Leaving the application, choosing a picture and
 * losing the whole screen are played through three variables that the platform mocks read.
 * `keepInput` stands for the lock, `restoreCopies` for the next start. Rows outlive a form and a
 * test, so leftovers are removed before the next count.
 */
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import initSqlJs from 'sql.js'

import { atHand, type Reply } from '../api/reply'
import { asPhoneDatabase } from '../platform/asPhoneDatabase'
import { keepInput } from '../platform/keptInput'
import { createAppStore } from '../reducers/store'
import { giveLateFile } from '../ui/lateFile'
import type { BegunRequest } from './BegunRequest'
import { draftStore, newDraftId } from './draftStore'
import { restoreCopies } from './restoreCopies'
import { useDraft } from './useDraft'

const mockFile = initSqlJs().then(({ Database }) => asPhoneDatabase(new Database()))
jest.mock('expo-sqlite', () => ({ openDatabaseAsync: () => mockFile }))

// The phone tells when the user leaves the application, and whether they are choosing a picture.
let mockLeave = () => {}
let mockIsChoosing = false
// Holds the listener registered last, and stopping does nothing. So `mockLeave` reaches the form
// opened last, even after it was unmounted.
jest.mock('../platform/onLeave', () => ({ onLeave: (listener: () => void) => ((mockLeave = listener), () => {}) }))
jest.mock('../platform/pickers', () => ({ isChoosingPicture: () => mockIsChoosing }))
// Otherwise the whole screen has gone, and not only the form.
let mockStack = ['any']
jest.mock('../platform/navigation', () => ({ ...jest.requireActual('../platform/navigation'), stack: () => mockStack }))

const drafts = draftStore<{ description: string }>('LeaveSchema')
const owner = { person: { id: '', username: '' } }
/**
 * One flag for each draft: `[]` means that none is left, `[true]` that there is one which may have
 * arrived.
 */
const listed = async () => (await drafts.list(owner)).map(({ may_be_sent }) => may_be_sent)

/** A draft of before. */
async function saveDraft() {
  const id = newDraftId()
  await drafts.save({ id, owner, content: { description: 'As it was' } })
  return id
}

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createAppStore()}>{children}</Provider>

const write = () => ({ content: { description: 'Changed' } })

const picture = { uri: '', file_type: 'image/jpeg', content: 'AAAA', name: 'late.jpg', file_size: 3 }

/** A form in which something has just been entered. */
const openForm = (id?: number, initialProps = true, begun: BegunRequest = { id, request: 'new' }) =>
  renderHook((isChanged: boolean) => useDraft({ drafts, begun, isChanged, write }), { initialProps, wrapper })
type OpenForm = ReturnType<typeof openForm>

/** Lets what was begun come to its end. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 50))

const arrived = atHand(undefined)
/**
 * Has a body, so the server did answer: the form goes back to what it knew before sending. `lost`
 * has none and leaves the draft marked.
 */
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
    const form = openForm(isDraft ? await saveDraft() : undefined)
    let answer: (reply: Reply) => void = () => {}
    const coming = new Promise<Reply>((resolve) => (answer = resolve))
    const sending = form.result.current.send(() => coming)
    // The lock may come before the answer, or with it.
    if (isEarly) {
      // Not awaited: `saveAtLock` waits for the request that is being sent, and the answer is only
      // given further down. The mark is there already, since `send` notes 'unsure' before it
      // starts the work.
      void keepInput()
      await settle()
      expect(await listed()).toEqual([true])
    }
    // Begun before the answer is given, so the reply can come while the form is being written.
    // `keep` then finds that the request has changed and notes it again, which removes the draft
    // of one that arrived.
    const keeping = keepInput()
    answer(reply)
    await sending
    // What has arrived isn't said to be kept.
    expect(await keeping).toHaveLength(reply === arrived ? 0 : 1)
    expect(await listed()).toEqual(expected)
    // A further lock must not bring back what has arrived, nor change the mark of the others.
    await keepInput()
    expect(await listed()).toEqual(expected)
    form.unmount()
    // The next round counts from an empty list.
    for (const { id } of await drafts.list(owner)) await drafts.remove(id)
  }
})

test('whoever opens or saves a draft hears that it may have been sent, also from another form', async () => {
  const id = await saveDraft()
  const [first, second] = [openForm(id), openForm(id)]
  expect(await first.result.current.mayBeSent()).toBe(false)
  // Gets no reply, so the form now knows 'unsure'. The refusal that follows restores that and not
  // 'new', because the first attempt may still have arrived.
  await first.result.current.send(async () => lost)
  // The server has refused only the second attempt.
  await first.result.current.send(async () => refused)
  expect(await second.result.current.mayBeSent()).toBe(true)
  await openForm(id).result.current.save()
  expect(await listed()).toEqual([true])

  const third = openForm(id)
  // Removes the draft while `third` still holds its id. With nothing left to look up, the answer
  // has to be the cautious one.
  await first.result.current.send(async () => arrived)
  expect(await listed()).toEqual([])
  expect(await third.result.current.mayBeSent()).toBe(true)
})

test('forms that are kept at the same moment are all kept', async () => {
  // Neither form has an id yet, so each must get one of its own, or one would overwrite the other.
  openForm()
  openForm()
  expect(await keepInput()).toHaveLength(2)
  expect(await listed()).toEqual([false, false])
})

// The lists give what is found after the restart, first for a new form, then for one opened from a
// draft. Closing drops the copy alone: nothing remains of the new form, while the draft still
// reads 'As it was'.
test.each<[string, string[], string[], (form: OpenForm) => unknown]>([
  ['nothing more', ['Changed'], ['Changed'], () => {}],
  ['it was closed', [], ['As it was'], (form) => form.unmount()],
  [
    'the whole screen went',
    ['Changed'],
    ['Changed'],
    async (form) => {
      // With an empty stack the cleanup takes the form as not closed by the user and leaves its
      // copy.
      mockStack = []
      await form.unmount()
      mockStack = ['any']
    },
  ],
  ['it was saved', ['Changed'], ['Changed'], (form) => form.result.current.save()],
  [
    'it arrived, and the user left once more',
    [],
    [],
    (form) => form.result.current.send(async () => arrived).then(() => mockLeave()),
  ],
  [
    'it was on its way',
    ['Changed, perhaps sent'],
    ['Changed, perhaps sent'],
    (form) => void form.result.current.send(() => new Promise(() => {})),
  ],
])('a form that was left once, when the phone ends the application and %s', async (_, ofNew, ofDraft, live) => {
  for (const isDraft of [false, true]) {
    const form = openForm(isDraft ? await saveDraft() : undefined)
    mockLeave()
    // It may still be on its way into the database.
    if (isDraft) await settle()
    await live(form)
    await settle()
    await restoreCopies()
    const found = (await drafts.list(owner)).map(
      ({ description, may_be_sent }) => description + (may_be_sent ? ', perhaps sent' : ''),
    )
    expect(found).toEqual(isDraft ? ofDraft : ofNew)
    for (const { id } of await drafts.list(owner)) await drafts.remove(id)
  }
})

test('the forms in which one request is filled in, one after the other, leave one draft', async () => {
  // Both forms work on this same object. The first writes its `copyId` into it, and the second
  // copies under that number instead of adding a row.
  const begun: BegunRequest = { request: 'new' }
  const first = await openForm(undefined, true, begun)
  mockLeave()
  await settle()
  await first.rerender(false)
  openForm(undefined, true, begun)
  mockLeave()
  await settle()
  expect(await restoreCopies()).toHaveLength(1)
})

const attachments = async () => Promise.all((await drafts.list(owner)).map(({ id }) => drafts.attachmentsOf(id)))

test.each([
  ['comes late', [[picture]], picture],
  ['never comes', [], undefined],
])('a blank form is kept only for the sake of its picture, which %s', async (_, expected, late) => {
  const form = openForm(undefined, false)
  mockIsChoosing = true
  mockLeave()
  // Can be reset at once, since the listener asks whether a picture is being chosen before it
  // first waits.
  mockIsChoosing = false
  await settle()
  await restoreCopies(late)
  expect(await attachments()).toEqual(expected)
  form.unmount()
})

test('a file that comes after the lock is kept with its form, though that was blank', async () => {
  openForm(undefined, false)
  expect(await keepInput()).toEqual([])
  expect(await attachments()).toEqual([])
  // The lock saved nothing, but left a callback for a late file. That saves the blank form first,
  // then attaches the picture to it.
  await giveLateFile(undefined, picture)
  expect(await attachments()).toEqual([[picture]])
})
