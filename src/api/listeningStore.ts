import { applyMiddleware, legacy_createStore } from 'redux'
import { thunk } from 'redux-thunk'

import type { StoreAction } from './createController'
import type { Dispatch } from './useCall'

/** For tests: a store that only keeps what it hears. */
export function listeningStore() {
  const heard: StoreAction[] = []
  const store = legacy_createStore((_state: unknown, action: StoreAction) => {
    heard.push(action)
    return null
  }, applyMiddleware(thunk))
  heard.length = 0
  return { heard, dispatch: store.dispatch as Dispatch }
}
