import type { StoreAction } from '../api/createController'
import { getActionType } from '../api/getActionType'
import { asItCame, list } from '../api/readers'

export type Slice<State> = (state: State | undefined, action: StoreAction) => State

/** What a slice takes over from an action: the fields that change. */
export type Change<State> = (action: StoreAction) => Partial<State>

export interface Rule<State> {
  request?: Change<State>
  success?: Change<State>
  fail?: Change<State>
  /** For an operation without a call, whose bare name is the action's type. */
  plain?: Change<State>
}

/** A field that begins as a list stays one, whatever a reply brings for it. */
const narrowed = <State extends object>(change: Partial<State>, initial: State): Partial<State> => ({
  ...change,
  ...Object.fromEntries(
    Object.entries(change)
      .filter(([field]) => Array.isArray(Object(initial)[field]))
      .map(([field, value]) => [field, list(asItCame)(value)]),
  ),
})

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
    return change ? { ...state, ...narrowed(change(action), initial) } : state
  }
}
