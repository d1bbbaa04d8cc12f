import type { ApiResponse } from '../../../api/apiResponse'
import type { Id } from '../../../api/byValue'
import type { Controller } from '../../../api/createController'
import type { Read } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import type { TextKey } from '../../../texts/translator'
import type { CustomField } from '../../../ui/customFields'
import type { SectionName } from '../sectionView'
import { type Field, type StoredRecord, storedRecords } from './Field'

/** The calls by which the server hands out and takes the records of one kind. */
interface RecordCalls {
  read: (call: Call) => Promise<Reply<StoredRecord[]>>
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
  /** What the reply of `read` holds, if it isn't just the records. */
  records: Read<StoredRecord[]> = storedRecords,
): RecordCalls {
  return {
    read: (call) => call(controller, read).then(as(records)),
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
  /** What is missing or wrong is told without a heading, and the names of missing fields with blanks between them. */
  tellsPlainly?: boolean
}

/** What a form works on. */
export interface Opened {
  /** None when the form adds one. */
  record?: StoredRecord
  customFields: CustomField[]
  /** With these words the server has refused to list any, where it does so because there are none. */
  none?: string
}

/** The server may refuse to list records where there are none. It says then whether the user can add some. */
export const hasNone = (refusal?: ApiResponse): boolean => refusal?.is_editable != null
