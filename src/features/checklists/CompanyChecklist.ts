import { companyActionExecute } from '../../actions/company'
import type { Flag, Id } from '../../api/byValue'
import { asRecords } from '../../api/replyShapes'
import type { Call } from '../../api/useCall'

/** What a checklist consists of. */
export const ChecklistType = { profile: 1, ticks: 2 } as const

export interface ChecklistItem {
  /** In a checklist about the profile, the section that has to be filled in. */
  id: Id
  name: string
  /** Done, or ticked. */
  response?: Flag
  /** The page of the profile that shows the section. */
  category_id?: Id
}

export interface CompanyChecklist {
  id: Id
  name: string
  type: Id
  is_completed?: Flag
  /** How many items are still open. */
  incomplete_count?: number
  check_lists?: ChecklistItem[] | null
}

export const fetchChecklists = (call: Call) =>
  call(companyActionExecute, 'get_companyChecklistList').then(asRecords<CompanyChecklist>('name'))
