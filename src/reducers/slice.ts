import type { StoreAction } from '../api/createController'
import { getActionType } from '../api/getActionType'

type Slice<State> = (state: State | undefined, action: StoreAction) => State

/** What a slice takes over from an action: the fields that change. */
export type Change<State> = (action: StoreAction) => Partial<State>

export interface Rule<State> {
  request?: Change<State>
  success?: Change<State>
  fail?: Change<State>
  /** For an operation without a call, whose bare name is the action's type. */
  plain?: Change<State>
}

/** A record that changes with the calls of the named operations. */
export function slice<State extends object>(initial: State, rules: Record<string, Rule<NoInfer<State>>>): Slice<State> {
  const changes = new Map<string, Change<State> | undefined>()
  for (const [operation, { request, success, fail, plain }] of Object.entries(rules)) {
    changes.set(getActionType(operation, 'request'), request)
    changes.set(getActionType(operation, 'success'), success)
    changes.set(getActionType(operation, 'fail'), fail)
    changes.set(operation, plain)
  }
  return (state = initial, action) => {
    const change = changes.get(action.type)
    return change ? { ...state, ...change(action) } : state
  }
}
