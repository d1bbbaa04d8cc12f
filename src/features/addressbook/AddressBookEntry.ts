import type { Id } from '../../api/byValue'

/** What the company's directory says of one colleague. */
export interface AddressBookEntry {
  id?: Id
  /** Names the colleague also among the favourites. */
  employment_info_id: Id
  name: string
  functional_title?: string | null
  organisation?: string | null
  employee_number?: string | null
  profile_picture?: string | null
  work_contact?: { contact_number?: string | null; email?: string | null; address?: string | null } | null
  reporting?: { manager?: string | null; organisation?: string | null } | null
}

export interface Section {
  title: string
  entries: AddressBookEntry[]
}

/** Letter by letter as a computer numbers them: every capital before every small letter. */
function byName(one: AddressBookEntry, other: AddressBookEntry): number {
  const [name, otherName] = [one.name.trim(), other.name.trim()]
  return name < otherName ? -1 : name > otherName ? 1 : 0
}

const startsWithNumeral = ({ title }: Section) => /^\d/.test(title)

/** The colleagues under the first letters of their names; numerals come before anything else. */
export function inSections(entries: AddressBookEntry[]): Section[] {
  const sections = new Map<string, Section>()
  for (const entry of [...entries].sort(byName)) {
    const [first = '#'] = entry.name.trim()
    const title = first.toUpperCase()
    const section = sections.get(title) ?? { title, entries: [] }
    section.entries.push(entry)
    sections.set(title, section)
  }
  const all = [...sections.values()]
  // The names are in order already, and so are the numerals among them.
  return [...all.filter(startsWithNumeral), ...all.filter((section) => !startsWithNumeral(section))]
}
