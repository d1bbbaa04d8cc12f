import { asItCame, flag, id, list, oneOf, record, text, type ValueOf } from '../../api/readers'

const workflowField = {
  field_id: id,
  label: text,
  /** What it takes; `fieldTypes` knows how. 0 stands for all that the application doesn't know. */
  field_type: oneOf(0, 1, 2, 3, 4, 5),
}

/** A field of a form that the company has made up. */
export const workflowTemplateField = record({
  ...workflowField,
  is_mandatory: flag,
  /** What can be chosen. */
  select_values: list(record({ value: id })),
})
export type WorkflowTemplateField = ValueOf<typeof workflowTemplateField>

/** A field of a request, as it was filled in. */
export const workflowDetailField = record({
  ...workflowField,
  field_value: asItCame,
  /** How long a range is, in words. */
  total_time: text,
})
export type WorkflowDetailField = ValueOf<typeof workflowDetailField>
