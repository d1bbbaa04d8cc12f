import type { TextKey } from '../../../texts/translator'
import type { Field } from '../fields/Field'
import type { Contents } from '../StoredRecord'

type UpdateType = 'add' | 'edit'

/** One kind of record about what somebody did before, and its form. */
export interface BackgroundKind {
  section: TextKey
  /** Heads the form. */
  title: TextKey
  fields: Field[]
  /** How many of them a card shows before "More". */
  shownFirst: number
  openForm: (update_type: UpdateType, record?: Contents) => void
}
