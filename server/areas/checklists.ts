/*
 * Tells a person what is still open on the company's checklists and takes in their ticks. The
 * lists are constants; progress lives on the person, in savedSections for items tied to a profile
 * section and in tickedItems for the rest. The replies and isAskedFor work out their answer from
 * those sets on each call, so there is no stored count to keep in step.
 */
import type { Person } from '../people'
import { ok, refuse, type Routes } from '../routes'
import type { SectionName } from './profile/settings'

const PROFILE = 1
const TICKS = 2

interface Item {
  id: number
  name: string
  category_id?: number
  /** Done as soon as the person has saved something there: Human Resources want to see what they entered confirmed. */
  section?: SectionName
}

interface Checklist {
  id: number
  name: string
  type: typeof PROFILE | typeof TICKS
  items: Item[]
}

const CHECKLISTS: Checklist[] = [
  {
    id: 1,
    name: 'Complete your profile',
    type: PROFILE,
    // Their numbers say which form opens, and which page once they are done.
    items: [
      { id: 1, name: 'Personal information', category_id: 1, section: 'personal_info' },
      { id: 3, name: 'Identification', category_id: 1, section: 'identification_info' },
      { id: 5, name: 'Personal contact', category_id: 2, section: 'personal_contact' },
      { id: 6, name: 'Emergency contact', category_id: 2, section: 'emergency_contact' },
      { id: 8, name: 'Bank details', category_id: 3, section: 'my_bank' },
      { id: 10, name: 'Previous income', category_id: 3, section: 'my_previous_employment_info' },
      { id: 13, name: 'Beneficiary', category_id: 4, section: 'beneficiaries_details' },
    ],
  },
  {
    id: 2,
    name: 'Your first day',
    type: TICKS,
    items: [
      { id: 21, name: 'Collect your access card' },
      { id: 22, name: 'Set up your laptop' },
      { id: 23, name: 'Meet your buddy' },
    ],
  },
  // The plant hands out its own, under the same name.
  {
    id: 3,
    name: 'Your first day',
    type: TICKS,
    items: [
      { id: 31, name: 'Try on your safety shoes' },
      { id: 32, name: 'Walk the escape route' },
    ],
  },
]

/**
 * A section decides alone: an item that has one stays open until something is saved there,
 * whatever tickedItems holds.
 */
const isDone = ({ savedSections, tickedItems }: Person, { id, section }: Item) =>
  section ? savedSections.has(section) : tickedItems.has(id)

/**
 * Turns false once savedSections holds the section, and is false from the start for a section that
 * no item names.
 */
export const isAskedFor = (person: Person, section: SectionName): boolean =>
  CHECKLISTS.some(({ items }) => items.some((item) => item.section === section && !isDone(person, item)))

function checklistRecord(person: Person, { items, ...checklist }: Checklist) {
  const open = items.filter((item) => !isDone(person, item))
  return {
    ...checklist,
    is_completed: open.length === 0,
    incomplete_count: open.length,
    check_lists: items.map((item) => ({
      id: item.id,
      name: item.name,
      category_id: item.category_id,
      response: isDone(person, item) ? 1 : 0,
    })),
  }
}

export const checklists: Routes = {
  'GET v1/company/checklists': ({ person }) => ok(CHECKLISTS.map((checklist) => checklistRecord(person, checklist))),
  'POST v1/company/checklists/submit-checklist': ({ person, body }) => {
    // The type keeps checklist 1 from being ticked off. The comparison is strict, so an id sent as
    // the text "2" finds nothing either.
    const checklist = CHECKLISTS.find(({ id, type }) => id === body.company_checklist_id && type === TICKS)
    if (!checklist) return refuse('This checklist cannot be submitted.', 404)
    // Object() makes an empty object of null or undefined, so a body without responses changes
    // nothing. Object.entries gives the keys as text, hence String(id) below.
    const responses = new Map(Object.entries(Object(body.responses)))
    // Going by the checklist's own items drops foreign ids: with { 22: 0, 31: 1 } for checklist 2,
    // 22 is cleared, 21 and 23 stay as they were, and 31 is not looked at.
    for (const { id } of checklist.items) {
      if (!responses.has(String(id))) continue
      if (responses.get(String(id))) person.tickedItems.add(id)
      else person.tickedItems.delete(id)
    }
    return ok()
  },
}
