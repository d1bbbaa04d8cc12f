import { replyOf } from './reply'

const EXCUSE = 'Please try again later'

test.each([
  ['a success', '', { status: 200, data: null }],
  ['a refusal', EXCUSE, { status: 400 }],
  ['no reply', EXCUSE, -1],
] as const)('%s without a text for the user reads "%s"', (_, message, outcome) => {
  expect(replyOf(outcome).message).toBe(message)
})
