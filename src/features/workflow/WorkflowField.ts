import type { Flag, Id } from '../../api/byValue'

/** A field of a form that the company has made up. */
export interface WorkflowTemplateField {
  field_id: string
  label: string
  /** What it takes; `fieldTypes` knows how. */
  field_type: number
  is_mandatory?: Flag
  /** What can be chosen. */
  select_values?: ({ value?: Id | null } | null)[] | null
}

/** A field of a request, as it was filled in. */
export interface WorkflowDetailField {
  field_id: string
  label: string
  field_type: number
  field_value?: unknown
  /** How long a range is, in words. */
  total_time?: unknown
}
