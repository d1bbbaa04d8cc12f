import type { StoreAction } from '../api/createController'

/** A field of the reply's `data`, or of a record further inside it; nothing when the way there is missing. */
export const fromData = <Value = unknown>({ response }: StoreAction, ...path: string[]): Value =>
  path.reduce<unknown>((record, name) => Object(record)[name], response?.data) as Value

/** A field of the reply itself. */
export const fromReply = <Value = unknown>({ response }: StoreAction, field: string): Value =>
  response?.[field] as Value

/** What the reply has to say: its `data`, else its `message`, else all of it. */
export const replyText = ({ response }: StoreAction): unknown => response?.data || response?.message || response
