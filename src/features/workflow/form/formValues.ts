import { type Id, isSame } from '../../../api/byValue'
import { fieldTypes } from '../fieldTypes'
import type { WorkflowDetailField, WorkflowTemplateField } from '../WorkflowField'

/** What was filled in, by the field's identifier. */
export type FormValues = Record<string, unknown>

/** What the form opens with: what an earlier request held, and the present for dates and times. */
export const initialValues = (fields: WorkflowTemplateField[], earlier: WorkflowDetailField[], now: Date): FormValues =>
  Object.fromEntries(
    fields.map((field) => {
      const value = earlier.find(({ field_id }) => isSame(field_id, field.field_id))?.field_value
      const type = fieldTypes[field.field_type]
      return [field.field_id, type ? type.begin(value, field, now) : value]
    }),
  )

/** The names of all that must still be filled in. What the application has no input for is for the server to judge. */
export const missingFields = (fields: WorkflowTemplateField[], values: FormValues): string[] =>
  fields
    .filter(({ is_mandatory }) => is_mandatory)
    .flatMap(({ field_id, field_type, label }) => fieldTypes[field_type]?.lines(label, values[field_id]) ?? [])
    .filter(({ content }) => !content.trim())
    .map(({ heading }) => heading)

/** What is sent to make a request. */
export const requestBody = (template_id: Id, fields: WorkflowTemplateField[], values: FormValues) => ({
  template_id,
  fields: fields.length > 0 ? fields.map(({ field_id }) => ({ field_id, value: values[field_id] ?? null })) : undefined,
})
