import type { Project } from './Timesheet'

/** Sorts projects by their names, whatever the letter case. */
export const byName = (one: Project, other: Project): number =>
  one.name.toUpperCase() < other.name.toUpperCase() ? -1 : 1
