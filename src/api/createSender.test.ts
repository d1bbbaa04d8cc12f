/*
 * Runs the sender against an in-memory server, to show that a delivery counts once even where its
 * reply is lost. `open` takes the replies that the sender will hear, in order, while `kept` holds
 * what has really arrived, so the two can disagree. All attempts of a test go through one sender,
 * since what it remembers of an unanswered delivery decides what the next attempt does.
 */
import { createSender } from './createSender'
import { atHand, type Reply } from './reply'

const refused: Reply<string> = { ok: false, body: { status: 422 }, message: 'No' }
const silent: Reply<string> = { ok: false, message: 'No reply' }

/** A server that keeps what arrives, whatever the sender hears of it, and a user who may agree to send it again. */
function open(replies: (Reply<string> | 'late')[], { isSure = false, isForm = false } = {}) {
  const mayRepeat = jest.fn(async () => isSure)
  const sendOnce = createSender<string>(mayRepeat, isForm)
  const kept: string[] = []
  // Sent but not yet arrived: `find` looks only in `kept`, so it misses these until `arriveLate`
  // moves them there.
  const onTheWay: string[] = []
  /** What the server answers to whoever looks for something. */
  let failure: Reply<undefined> | undefined
  return {
    kept,
    mayRepeat,
    arriveLate: () => kept.push(...onTheWay.splice(0)),
    answerWith: (reply?: Reply<undefined>) => (failure = reply),
    send: (what: string, canChange = false) =>
      sendOnce(what, {
        async send() {
          // Once the listed replies are used up, each further delivery succeeds.
          const reply = replies.shift() ?? atHand(what)
          // Only a late or refused delivery isn't kept at once. A refusal is recognised as the
          // very object `refused`, so an equal copy would count as arrived.
          if (reply === 'late') onTheWay.push(what)
          else if (reply !== refused) kept.push(what)
          return reply === 'late' ? silent : reply
        },
        find: async () => failure ?? atHand(kept.find((one) => one === what)),
        ...(canChange && {
          async change(arrived) {
            kept.splice(kept.indexOf(arrived), 1, what)
            return atHand(what)
          },
        }),
      }),
  }
}

test.each<[string, Reply<string>]>([
  ['without a reply', silent],
  ['though the server speaks of an error', { ok: false, body: { status: 500 }, message: 'Busy' }],
])('what has arrived %s has been sent', async (_, reply) => {
  const { kept, send } = open([reply])
  expect(await send('a')).toMatchObject({ ok: true, data: 'a' })
  expect(kept).toEqual(['a'])
})

test('a refusal is one, and the next attempt is free', async () => {
  const { kept, send } = open([refused])
  // The same object comes back, so the sender hasn't looked for the delivery or remembered it as
  // unanswered.
  expect(await send('a')).toBe(refused)
  expect(await send('a')).toMatchObject({ ok: true })
  expect(kept).toEqual(['a'])
})

test.each([
  [false, ['a']],
  [true, ['a', 'a']],
])(
  'where the server refuses to say what has become of it, it goes out again if the user wants that: %s',
  async (isSure, expected) => {
    const { kept, send, answerWith, mayRepeat } = open([silent], { isSure })
    answerWith(refused)
    expect(await send('a')).toMatchObject({ ok: false })
    // The user is asked only when a second attempt begins and the server still doesn't say what it
    // has.
    expect(mayRepeat).not.toHaveBeenCalled()
    expect(await send('a')).toMatchObject({ ok: isSure })
    expect(mayRepeat).toHaveBeenCalledTimes(1)
    expect(kept).toEqual(expected)
  },
)

test('nothing goes out again while no answer comes', async () => {
  const { kept, send, answerWith, mayRepeat } = open([silent], { isSure: true })
  answerWith(silent)
  await send('a')
  // Without an answer to `find`, the second attempt ends before the user is asked. After
  // `answerWith()` the third finds "a" in `kept` and sends nothing.
  expect(await send('a')).toMatchObject({ ok: false, isUnsent: true })
  answerWith()
  expect(await send('a')).toMatchObject({ ok: true })
  expect(kept).toEqual(['a'])
  expect(mayRepeat).not.toHaveBeenCalled()
})

test('what arrives late is found by the next attempt', async () => {
  const { kept, send, arriveLate } = open(['late'])
  expect(await send('a')).toMatchObject({ ok: false })
  arriveLate()
  expect(await send('a')).toMatchObject({ ok: true, data: 'a' })
  expect(kept).toEqual(['a'])
})

// Each row gives the sender's options, whether it can change what arrived, and what is kept in the
// end. "b" has another key than "a", so only a form looks for the earlier delivery first.
test.each([
  ['counts, too', { isForm: false }, false, ['a', 'b']],
  ['counts, too, if the user wants that of a form', { isForm: true, isSure: true }, false, ['a', 'b']],
  ['does not count otherwise', { isForm: true }, false, ['a']],
  ['changes it, where that can be done', { isForm: true }, true, ['b']],
])('what was changed after a lost reply %s', async (_, sender, canChange, expected) => {
  const { kept, send, arriveLate } = open(['late'], sender)
  await send('a', canChange)
  arriveLate()
  await send('b', canChange)
  expect(kept).toEqual(expected)
})

test('what ends with an error stands in the way of nothing', async () => {
  const sendOnce = createSender<string>(async () => false)
  const deliver = (what: string, send = async () => atHand(what)) =>
    sendOnce(what, { send, find: async () => atHand(undefined) })
  const broken = deliver('a', () => Promise.reject(new Error('Out of memory')))
  // Begins while "a" is still under way, so it waits for that to settle, and must run although it
  // rejects.
  const next = deliver('b')
  await expect(broken).rejects.toThrow()
  expect(await next).toMatchObject({ ok: true, data: 'b' })
  expect(await deliver('a')).toMatchObject({ ok: true, data: 'a' })
})

test('the second of two quick taps shares what becomes of the first, and another thing waits for it', async () => {
  const { kept, send } = open([])
  await Promise.all([send('a'), send('a'), send('b')])
  expect(kept).toEqual(['a', 'b'])
})
