import { bodyOf } from '../api/apiResponse'
import type { StoreAction } from '../api/createController'

/** A field of the reply's `data`, or of a record further inside it; nothing when the way there is missing. */
export function fromData<Value>(action: StoreAction, ...path: string[]): Value {
  return path.reduce<unknown>((record, name) => Object(record)[name], bodyOf(action.response)?.data) as Value
}

/** A field of the reply itself. */
export const fromReply = <Value>(action: StoreAction, field: string): Value => action.response?.[field] as Value

/** What the reply has to say: its `data`, else its `message`, else all of it. */
export const replyText = ({ response }: StoreAction): unknown => response?.data || response?.message || response
