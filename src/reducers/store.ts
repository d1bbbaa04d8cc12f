/*
 * Builds the Redux store around `rootReducer` and types the access to it.
 */
import { useSelector } from 'react-redux'
import { applyMiddleware, legacy_createStore } from 'redux'
import { thunk } from 'redux-thunk'

import type { Dispatch } from '../api/useCall'
import { rootReducer, type RootState } from './rootReducer'

export function createAppStore(initial?: RootState) {
  const store = legacy_createStore(rootReducer, initial, applyMiddleware(thunk))
  // The cast changes the type of `dispatch` alone; the function stays the one that thunk has
  // wrapped.
  return store as Omit<typeof store, 'dispatch'> & { dispatch: Dispatch }
}

export const useAppSelector = useSelector.withTypes<RootState>()
