import { id, list, type Read, record, text, type ValueOf } from '../../api/readers'

/** What a session was worked for. */
export const project = record({ id, name: text })
export type Project = ValueOf<typeof project>

const byName = (one: Project, other: Project): number => (one.name.toUpperCase() < other.name.toUpperCase() ? -1 : 1)

/** Sorted by their names, whatever the letter case. One without a name can't be told from the others. */
export const projectsByName: Read<Project[]> = (value) =>
  list(project)(value)
    .filter(({ name }) => name)
    .sort(byName)
