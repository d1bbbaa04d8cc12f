import type { Person } from '../../people'
import { refuse, text } from '../../routes'
import { FOLDERS } from './kit'

/** What somebody wrote about a possible customer. */
export interface Lead {
  form: number
  person: Person
  /** In the order of the form, where two fields may share a name. */
  answers: { field: string; value: string }[]
}

export function readLead(person: Person, id: number, sent: unknown): Lead {
  const form = FOLDERS.find((folder) => folder.form?.id === id)?.form
  if (!form) throw refuse('This form does not exist any more.', 404)
  const rows = Array.isArray(sent) ? sent : []
  const answers = form.fields.map((field, index) => {
    const row = rows[index]
    return { field, value: row?.key === field ? text(row.value) : '' }
  })
  const missing = answers.filter(({ value }) => !value.trim()).map(({ field }) => field)
  if (missing.length > 0) throw refuse(`Please fill in ${missing.join(', ')}.`)
  return { form: id, person, answers }
}
