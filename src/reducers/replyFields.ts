import type { StoreAction } from '../api/createController'

/** A field of the reply's `data`, or of a record further inside it; nothing when the way there is missing. */
export const fromData = ({ response }: StoreAction, ...path: string[]): unknown =>
  path.reduce((record, name) => Object(record)[name], response?.data)

/** A field of the reply itself. */
export const fromReply = ({ response }: StoreAction, field: string): unknown => response?.[field]

/** What the reply has to say: its `data`, else its `message`, else all of it. */
export const replyText = ({ response }: StoreAction): unknown => response?.data || response?.message || response
