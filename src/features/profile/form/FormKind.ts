import type { Id } from '../../../api/byValue'
import type { Controller } from '../../../api/createController'
import type { Read } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import type { TextKey } from '../../../texts/translator'
import type { Field } from '../fields/Field'
import type { SectionName } from '../sectionView'
import { type StoredRecord, storedRecords } from '../StoredRecord'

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

/** What a form's scene is opened with; checklists open it with nothing. */
export interface RecordProps {
  /** "edit" changes the given record, anything else adds one. */
  update_type?: string
  data?: StoredRecord
}

/**
 * The form of one kind of the profile's records. It stands in a file with the section that shows them, and with the form's
 * scene, which `RecordForm` draws. A new field needs a row in that section, too, and a place in the development server's
 * `RecordKind`, which passes over what it doesn't know.
 */
export interface FormKind {
  section: SectionName
  title: TextKey
  /** For a new record, where it is called otherwise. */
  newTitle?: TextKey
  fields: Field[]
  /** The titles of listed fields carry no mark. */
  isUnmarked?: boolean
  calls: RecordCalls
  /** What a new record is sent with besides its fields. */
  newRecord?: object
  /** The user has no more than one: the form always changes that. */
  isSingle?: boolean
  /** Stands in the form when there is none, and none can be added. */
  none?: TextKey
  /** The reply of `read` brings extra fields that this form fills in. */
  hasCustomFields?: boolean
  /** Opens its scene. */
  open: (props: RecordProps) => void
  /** What analytics hears when a section leads to it: for a new record, and for one that there is. */
  events: { add?: string; edit: string }
  /** Asked before the form is left, also when nothing was entered. */
  leaveQuestion: TextKey
  /** Not then. */
  leavesUnasked?: boolean
  /** Heads the reason of a refusal, which else is the heading itself. */
  refusalTitle?: TextKey
  /** What is missing or wrong is told without a heading, and the names of missing fields with blanks between them. */
  tellsPlainly?: boolean
}
