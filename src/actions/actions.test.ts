/*
 * Checks the action tables and the slices against each other without naming each action. Both
 * factories are wrapped so that loading the modules records every action name and every operation
 * listened to. Each recorded action is then run against a canned answer, and its call and
 * operation are compared with the rules.
 */
import { readdirSync } from 'node:fs'

import { answerWith } from '../api/answerWith'
import type { Controller, Outcome, Thunk } from '../api/createController'
import { listeningStore } from '../api/listeningStore'

/**
 * Jest lifts `jest.mock` above the other code and lets its factories use outside variables only if
 * their names begin with `mock`.
 */
const mockActions: [name: string, controller: Controller][] = []
const mockListenedTo: string[] = []

jest.mock('../api/createController', () => {
  const actual = jest.requireActual<typeof import('../api/createController')>('../api/createController')
  const createController: typeof actual.createController = (prefix, rows, area) => {
    const controller = actual.createController(prefix, rows, area)
    // One entry for each row, with the controller that must be called with that name.
    for (const name of Object.keys(rows)) mockActions.push([name, controller as Controller])
    return controller
  }
  return { ...actual, createController }
})

jest.mock('../reducers/slice', () => {
  const actual = jest.requireActual<typeof import('../reducers/slice')>('../reducers/slice')
  const slice: typeof actual.slice = (initial, rules) => {
    mockListenedTo.push(...Object.keys(rules))
    return actual.slice(initial, rules)
  }
  return { ...actual, slice }
})

/** What one action sends, and the operation that the store hears of. */
async function run(action: Thunk<Promise<Outcome>>) {
  const sent = answerWith({ status: 200 })
  const { heard, dispatch } = listeningStore()
  await dispatch(action)
  // The first action heard gives the operation, so `REQUEST_USER_LOGOUT` becomes `USER_LOGOUT`; it
  // is undefined when none was heard.
  return { calls: sent.map(({ call }) => call), operation: heard[0]?.type.replace('REQUEST_', '') }
}

test('every action sends one call under an operation of its own, and slices listen to no others', async () => {
  // Loading the files fills `mockActions`; tests are skipped so that this file doesn't load
  // itself.
  for (const file of readdirSync(__dirname)) if (!file.includes('.test.')) jest.requireActual(`./${file}`)
  jest.requireActual('../reducers/rootReducer')
  const signIn = jest.requireActual<typeof import('./signIn')>('./signIn')

  const operations = new Set<string | undefined>()
  for (const [name, controller] of mockActions) {
    const { calls, operation } = await run(controller('token', name))
    const isPlain = name.startsWith('clear_')
    // The name stands on both sides only so that a failure shows which action broke.
    expect({ name, calls }).toEqual({
      name,
      calls: isPlain
        ? []
        : [expect.stringMatching(/^(GET|POST|PUT|DELETE) (auth|v1\/[a-z-]+)(\/[\w-]+|\/?{{\w+}})+\/?(\?[\w={}]+)?$/)],
    })
    operations.add(operation)
  }
  expect(mockActions).toHaveLength(214)
  // Two actions sharing an operation would leave the set smaller than the list. Adding or removing
  // a row changes both numbers.
  expect(operations.size).toBe(214)

  const signIns = [
    signIn.loginUserAccount('aisyah', 'secret'),
    signIn.loginUserBiometrics('signature', { timestamp: '1', username: 'aisyah' }),
    signIn.loginUserSSO({ provider: 'google_auth', email: 'aisyah@example.com', token: 'identity' }),
  ]
  // Added after the count, since slices may listen to sign-ins too.
  for (const action of signIns) operations.add((await run(action)).operation)
  // The order follows that in which the slices were loaded, and a name heard by two slices would
  // appear twice.
  expect(mockListenedTo.filter((operation) => !operations.has(operation))).toEqual([
    // No call brings it: the user has changed their name.
    'USER_RENAMED',
    // Workflow requests have neither of the two: they share the rules of expense claims.
    'WORKFLOW_GET_WITHDRAWN_REQUESTS',
    'WORKFLOW_GET_WITHDRAWN_REQUEST_SUMMARY',
  ])
})
