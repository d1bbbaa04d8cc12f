import type { Id } from '../../../api/byValue'
import type { Controller } from '../../../api/createController'
import { listFrom } from '../../../api/replyShapes'
import type { Reply, useCall } from '../../../api/useCall'
import type { TextKey } from '../../../texts/translator'
import type { CustomField } from '../../../ui/customFields'
import type { SectionName } from '../sectionView'
import type { Field, StoredRecord } from './Field'

type Call = ReturnType<typeof useCall>['call']

/** The calls by which the server hands out and takes the records of one kind. */
export interface RecordCalls {
  read: (call: Call) => Promise<Reply>
  /** Some records exist from the beginning. */
  add?: (call: Call, body: object) => Promise<Reply>
  change: (call: Call, body: object & { id: Id }) => Promise<Reply>
}

interface Names<Action> {
  read: Action
  add?: Action
  change: Action
}

export function recordCalls<Action extends string>(
  controller: Controller<Action>,
  { read, add, change }: Names<NoInfer<Action>>,
): RecordCalls {
  return {
    read: (call) => call(controller, read),
    add: add && ((call, body) => call(controller, add, body)),
    change: (call, body) => call(controller, change, body),
  }
}

/** One kind of the profile's records, and its form. */
export interface RecordKind {
  section: SectionName
  title: TextKey
  /** For a new record, where it is called otherwise. */
  newTitle?: TextKey
  fields: Field[]
  /** The titles of listed fields carry no mark. */
  isUnmarked?: boolean
  calls: RecordCalls
  /** Where a reply holds the records, if they aren't its `data`. */
  listedUnder?: string
  /** The user has no more than one: the form always changes that. */
  isSingle?: boolean
  /** Stands in the form when there is none, and none can be added. */
  none?: TextKey
  /** The reply of `read` brings extra fields that this form fills in. */
  hasCustomFields?: boolean
  /** Asked before the form is left, also when nothing was entered. */
  leaveQuestion: TextKey
  /** Not then. */
  leavesUnasked?: boolean
  /** Heads the reason of a refusal, which else is the heading itself. */
  refusalTitle?: TextKey
  /** Stands between the names of missing fields. */
  separator?: string
}

const hasId = (record: unknown): record is StoredRecord => Boolean(Object(record).id)

/** Every record of a reply, which holds a list of them or the only one. */
export function recordsFrom(data: unknown, listedUnder?: string): StoredRecord[] {
  const held = listedUnder ? Object(data)[listedUnder] : data
  return (Array.isArray(held) ? held : [held]).filter(hasId)
}

export const customFieldsFrom = (reply: Reply): CustomField[] => listFrom(reply.body?.custom_fields)
