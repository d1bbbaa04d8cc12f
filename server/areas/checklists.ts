import { ok, refuse, type Routes } from '../routes'

const PROFILE = 1
const TICKS = 2

/** The items of a profile checklist are sections of the profile: their numbers say which form and which page open. */
const CHECKLISTS = [
  {
    id: 1,
    name: 'Complete your profile',
    type: PROFILE,
    items: [
      { id: 1, name: 'Personal information', category_id: 1 },
      { id: 3, name: 'Identification', category_id: 1 },
      { id: 5, name: 'Personal contact', category_id: 2 },
      { id: 6, name: 'Emergency contact', category_id: 2 },
      { id: 8, name: 'Bank details', category_id: 3 },
      { id: 13, name: 'Beneficiary', category_id: 4 },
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
]

export const checklists: Routes = {
  'GET v1/company/checklists': ({ person }) =>
    ok(
      CHECKLISTS.map(({ items, ...checklist }) => {
        const open = items.filter(({ id }) => !person.doneItems.has(id))
        return {
          ...checklist,
          is_completed: open.length === 0,
          incomplete_count: open.length,
          check_lists: items.map((item) => ({ ...item, response: person.doneItems.has(item.id) ? 1 : 0 })),
        }
      }),
    ),
  'POST v1/company/checklists/submit-checklist': ({ person, body }) => {
    const checklist = CHECKLISTS.find(({ id, type }) => id === Number(body.company_checklist_id) && type === TICKS)
    if (!checklist) return refuse('This checklist cannot be submitted.', 404)
    const responses = new Map(Object.entries(Object(body.responses)))
    for (const { id } of checklist.items) {
      if (!responses.has(String(id))) continue
      if (responses.get(String(id))) person.doneItems.add(id)
      else person.doneItems.delete(id)
    }
    return ok()
  },
}
