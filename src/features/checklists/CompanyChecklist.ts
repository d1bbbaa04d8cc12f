import { companyActionExecute } from '../../actions/company'
import { flag, id, list, number, record, text, type ValueOf } from '../../api/readers'
import { as } from '../../api/reply'
import type { Call } from '../../api/useCall'

/** What a checklist consists of. */
export const ChecklistType = { profile: 1, ticks: 2 } as const

const checklistItem = record({
  /** In a checklist about the profile, the section that has to be filled in. */
  id,
  name: text,
  /** Done, or ticked. */
  response: flag,
  /** The page of the profile that shows the section. */
  category_id: id,
})
export type ChecklistItem = ValueOf<typeof checklistItem>

const companyChecklist = record({
  id,
  name: text,
  type: number,
  is_completed: flag,
  /** How many items are still open. */
  incomplete_count: number,
  check_lists: list(checklistItem),
})
export type CompanyChecklist = ValueOf<typeof companyChecklist>

export const fetchChecklists = (call: Call) =>
  call(companyActionExecute, 'get_companyChecklistList').then(as(list(companyChecklist)))
