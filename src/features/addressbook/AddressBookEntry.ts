import { id, maybe, record, text, type ValueOf } from '../../api/readers'

/** What the company's directory says of one colleague. The employment's identifier names them also among the favourites. */
export const addressBookEntry = record({
  employment_info_id: id,
  id,
  name: text,
  functional_title: text,
  organisation: text,
  employee_number: text,
  profile_picture: text,
  work_contact: record({ contact_number: text, email: text, address: text }),
  reporting: maybe(record({ manager: text, organisation: text })),
})
export type AddressBookEntry = ValueOf<typeof addressBookEntry>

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
