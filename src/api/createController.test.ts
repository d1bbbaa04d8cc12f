/*
 * Checks the path of a call from an action name to the network and back to the store. `answerWith`
 * replaces `fetch`, and `listeningStore` records the actions dispatched. A call announces itself
 * with a REQUEST action; a RESPONSE action follows only if a usable reply came, and the promise
 * yields the body or a code for none.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'

import { answerWith } from './answerWith'
import { onSessionEnded } from './apiClient'
import { createController, NO_REPLY, NOT_SENT } from './createController'
import { listeningStore } from './listeningStore'

/**
 * One entry for each kind of route: a GET, a POST that explains refusals in `data`, a DELETE, and
 * an operation without a route.
 */
const areaActionExecute = createController('v1/area/', {
  read: ['AREA_READ', 'GET rows/{{id}}?{{queryString}}'],
  save: ['AREA_SAVE', 'POST rows/{{id}}', 'data'],
  remove: ['AREA_REMOVE', 'DELETE rows/{{id}}'],
  clear: ['AREA_CLEAR'],
})

let { heard, dispatch } = listeningStore()
// `void` keeps the hook from returning the assigned object, as Jest accepts only a promise or
// undefined.
beforeEach(() => void ({ heard, dispatch } = listeningStore()))

/**
 * A function, because `heard` is replaced before each test.
 */
const heardTypes = () => heard.map((action) => action.type)

// `$&` must arrive literally: as a replacement text in `String.replace` it would stand for the
// match. Without parameters the placeholders stay and no body is sent.
test.each([
  ['read', { id: 12, queryString: 'page=2&search=R%26D' }, 'GET v1/area/rows/12?page=2&search=R%26D', undefined],
  ['read', { id: '$&', queryString: '' }, 'GET v1/area/rows/$&?', undefined],
  ['read', undefined, 'GET v1/area/rows/{{id}}?{{queryString}}', undefined],
  ['save', { id: 9, name: 'Aisyah' }, 'POST v1/area/rows/9', { id: 9, name: 'Aisyah' }],
  ['save', undefined, 'POST v1/area/rows/{{id}}', undefined],
  ['remove', { id: 9 }, 'DELETE v1/area/rows/9', { id: 9 }],
] as const)('%s with %j sends %s', async (action, parameters, call, body) => {
  // This must precede the dispatch, which would otherwise reach another `fetch`.
  const sent = answerWith({ status: 200 })
  await dispatch(areaActionExecute('token', action, parameters))
  expect(sent).toEqual([expect.objectContaining({ call, body })])
})

const signedInElsewhere = { status: 401, redirectToLogin: true }

// The number in the body decides between success and failure, even against the HTTP status. The
// session ends only if the HTTP status is a refusal as well, which is why the same body under 200
// leaves it alone.
test.each([
  ['a success', { status: 200, data: [] }, 200, 'SUCCESS', false],
  ['a success in spite of its HTTP status', { status: 200 }, 500, 'SUCCESS', false],
  ['a list whose first element is a success', [{ status: 200 }], 200, 'SUCCESS', false],
  ['a refusal', { status: 422, message: 'No balance' }, 200, 'FAIL', false],
  ['a refusal, since the status is text', { status: '200' }, 200, 'FAIL', false],
  ['a list whose first element is a refusal', [{ status: 500 }], 200, 'FAIL', false],
  ['the end of the session', signedInElsewhere, 401, 'FAIL', true],
  ['a refusal that ends no session', signedInElsewhere, 200, 'FAIL', false],
])('a reply can be %s', async (_, body, status, ending, endsSession) => {
  const sessionEnded = jest.fn()
  onSessionEnded(sessionEnded)
  answerWith(body, status)
  await dispatch(areaActionExecute('token', 'read'))
  expect(heardTypes()).toEqual(['REQUEST_AREA_READ', `RESPONSE_AREA_READ_${ending}`])
  expect(sessionEnded).toHaveBeenCalledTimes(endsSession ? 1 : 0)
})

// `read` takes a refusal's reason from `message`, so 'ERR_41' in `data` isn't shown. `save`
// prefers `data`, but an empty list is no text, and `message` steps in. A success speaks in `data`
// for both.
test.each([
  ['read', { status: 400, message: 'Closed', data: 'ERR_41' }, 'Closed'],
  ['read', { status: 400, data: 'ERR_41' }, undefined],
  ['read', { status: 200, message: 'Success', data: 'Saved' }, 'Saved'],
  ['save', { status: 400, message: 'Refused', data: 'Closed' }, 'Closed'],
  ['save', { status: 400, message: 'Closed', data: [] }, 'Closed'],
] as const)('to %s that is answered with %j, the server says %j', async (action, body, words) => {
  answerWith(body)
  await expect(dispatch(areaActionExecute('token', action))).resolves.toMatchObject({ words })
})

test('what a reply says of itself can be text, and stand in a list', async () => {
  answerWith([{ status: 200, pagination: { has_more: '1' }, data: [5] }])
  // `has_more` turns from '1' into 1, and `toEqual` passes over `words`, which is undefined here.
  const reply = { status: 200, pagination: { has_more: 1 }, data: [5], isInList: true }
  await expect(dispatch(areaActionExecute('token', 'read'))).resolves.toEqual(reply)
})

// A POST refused with a 4xx status gets a body made from that status, so it counts as answered.
test('a gateway refuses what is too large without a body', async () => {
  answerWith(null, 413)
  await expect(dispatch(areaActionExecute('token', 'save'))).resolves.toEqual({ status: 413 })
})

// For a GET, even a 403 without a body leaves the question open. A 5xx body without a status of
// its own says nothing certain either.
test.each([
  ['without a body', null, 200],
  ['of a gateway that hands nothing out', null, 403],
  ['of a gateway that gave up waiting', { message: 'Endpoint request timed out' }, 504],
  ['of a server that broke down over it', { message: 'Server Error' }, 500],
])('a reply %s counts as none', async (_, body, status) => {
  answerWith(body, status)
  await expect(dispatch(areaActionExecute('token', 'read'))).resolves.toBe(-1)
  expect(heardTypes()).toEqual(['REQUEST_AREA_READ'])
})

test('a call whose connection breaks within the reply is given up after a minute', async () => {
  // Faked before the dispatch, so that the time limit runs on the fake clock.
  jest.useFakeTimers()
  // The headers arrive but the body never does: the limit has to cover reading it, too.
  globalThis.fetch = async () => ({ ok: true, json: () => new Promise(() => {}) }) as Response
  const ended = jest.fn()
  dispatch(areaActionExecute('token', 'save')).then(ended)
  // The async variant also lets pending promises run. The limit falls at exactly 60,000 ms, one
  // more than here.
  await jest.advanceTimersByTimeAsync(59_999)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalledWith(-1)
  expect(heardTypes()).toEqual(['REQUEST_AREA_SAVE'])
  jest.useRealTimers()
})

// Only a device that is offline before and after the failure proves that nothing was sent; in the
// other cases the call may have arrived.
test.each([
  ['has no connection', [false, false], NOT_SENT],
  ['loses its connection', [true, false], NO_REPLY],
  ['finds its connection', [false, true], NO_REPLY],
])('a call without a reply, on a device that %s', async (_, [before, after], outcome) => {
  let isConnected = before
  // Reads the variable at each call, so the answer changes once `fetch` has run.
  jest.mocked(NetInfo.fetch).mockImplementation(async () => ({ isConnected }) as NetInfoState)
  globalThis.fetch = async () => {
    isConnected = after
    throw new TypeError('Network request failed')
  }
  await expect(dispatch(areaActionExecute('token', 'save'))).resolves.toBe(outcome)
})

// The first call's reply disproves the offline report, so the second failure yields `NO_REPLY`
// instead of `NOT_SENT`. The order of the two calls matters.
test('a device that reports no connection is not believed after a reply has come', async () => {
  jest.mocked(NetInfo.fetch).mockResolvedValue({ isConnected: false } as NetInfoState)
  answerWith({ status: 200 })
  await dispatch(areaActionExecute('token', 'read'))
  globalThis.fetch = () => Promise.reject(new TypeError('Network request failed'))
  await expect(dispatch(areaActionExecute('token', 'save'))).resolves.toBe(NO_REPLY)
})

// The type is dispatched without a REQUEST or RESPONSE prefix, and `fetch` isn't called.
test('an operation without a route is between the screens and the store', async () => {
  const sent = answerWith({ status: 200 })
  await dispatch(areaActionExecute('token', 'clear'))
  expect(heardTypes()).toEqual(['AREA_CLEAR'])
  expect(sent).toEqual([])
})
