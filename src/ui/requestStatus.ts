import { t } from '../texts/translator'
import type { Option } from './OptionSheet'
import { labelsOf } from './statusLabels'

/** The state of a leave, expense, travel or workflow request, as the server writes it. */
export const RequestStatus = {
  withdrawn: -2,
  rejected: -1,
  pending: 0,
  approved: 1,
  onHold: 2,
  processed: 3,
} as const

/** The label of a request's status; null for anything that isn't one. */
export const generateStatus = labelsOf([
  [RequestStatus.withdrawn, 'common.withdrawn'],
  [RequestStatus.rejected, 'common.rejected'],
  [RequestStatus.pending, 'common.pending'],
  [RequestStatus.approved, 'common.approved'],
  [RequestStatus.onHold, 'common.on_hold'],
  [RequestStatus.processed, 'common.processed'],
])

/** What the filter above a list asks the server for; null stands for every status. */
export type StatusFilter = Option<number | null>

const all = (): StatusFilter => ({ label: t('common.all'), value: null })
const filters = (...codes: number[]): StatusFilter[] => [
  all(),
  ...codes.map((value) => ({ label: generateStatus(value) ?? '', value })),
]

const { rejected, pending, approved, onHold, processed } = RequestStatus

export const status = () => filters(rejected, pending, approved)
export const workflowStatus = status
export const expenseStatus = () => filters(rejected, pending, approved, onHold, processed)

/** Helpdesk cases have codes of their own, and English labels. */
export const caseStatus = (): StatusFilter[] => [
  all(),
  { label: 'In Review', value: 1 },
  { label: 'Closed', value: 2 },
  { label: 'Withdrawn', value: 3 },
]
