/*
 * Pins the text a failed or silent outcome gets when it brings none, and shows that `replyOf`
 * turns a 429 into an unsent reply.
 */
import { isUnanswered, isUnsent, replyOf } from './reply'

const EXCUSE = 'Please try again later'

test.each([
  ['a success', '', { status: 200, data: null }],
  ['a refusal', EXCUSE, { status: 400 }],
  [
    'a refusal of what is too large',
    'The files are too large to be sent. Please choose smaller ones.',
    { status: 413 },
  ],
  ['no reply', EXCUSE, -1],
] as const)('%s without a text for the user reads "%s"', (_, message, outcome) => {
  expect(replyOf(outcome).message).toBe(message)
})

test('a server that is called too often has said nothing of what was asked, and done nothing', () => {
  // `notSent` keeps the words but drops the body, which is why `isUnanswered` holds too.
  const reply = replyOf({ status: 429, words: 'Too Many Attempts.' })
  expect(reply.message).toBe('Too Many Attempts.')
  expect([isUnanswered(reply), isUnsent(reply)]).toEqual([true, true])
})
