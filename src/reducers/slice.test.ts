/*
 * Sends a good reply with empty `data` for each operation of the store and checks that no list is
 * lost.
 */
import type { RootState } from './rootReducer'

const mockOperations: string[] = []

// Wraps the real `slice` to note the operation names while the reducers load.
jest.mock('./slice', () => {
  const actual = jest.requireActual<typeof import('./slice')>('./slice')
  const slice: typeof actual.slice = (initial, rules) => {
    mockOperations.push(...Object.keys(rules))
    return actual.slice(initial, rules)
  }
  return { slice }
})

/** Where the store holds lists: "companyReducer.companyModules". */
const listsOf = (state: RootState) =>
  Object.entries(state).flatMap(([key, slice]) =>
    Object.entries(slice).flatMap(([field, value]) => (Array.isArray(value) ? `${key}.${field}` : [])),
  )

test.each([null, undefined, '', {}])('%j in a good reply is an empty list wherever a slice holds one', (data) => {
  // Required here because loading the slices fills `mockOperations`, which must exist by then.
  const { rootReducer } = jest.requireActual<typeof import('./rootReducer')>('./rootReducer')
  const initial = rootReducer(undefined, { type: '' })
  // Keeps the loop from passing because it had nothing to go through.
  expect(mockOperations.length).toBeGreaterThan(100)
  for (const operation of mockOperations) {
    const action = { type: `RESPONSE_${operation}_SUCCESS`, response: { status: 200, data } }
    expect(listsOf(rootReducer(initial, action))).toEqual(expect.arrayContaining(listsOf(initial)))
  }
})
