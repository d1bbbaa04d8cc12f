import type { Holiday } from '../../holidays'
import type { Person } from '../../people'
import { startApproval, Status } from '../../requests/approvals'
import type { StaffRequest, Submission } from '../../requests/requestModule'
import type { FileRecord } from '../../uploads'
import type { Policy } from './policies'

/** 0 the whole day, 1 the morning, 2 the afternoon. */
export type Part = 0 | 1 | 2

export interface LeaveDay {
  /** "YYYY-MM-DD" */
  date: string
  part: Part
  /** From when until when, as "HH:mm", where half days need it. */
  start?: string
  end?: string
}

/** Days that a request takes from the balance of a policy, which may be another than its own. */
export interface Share {
  policy: Policy
  days: number
}

export interface LeaveRequest extends StaffRequest {
  policy: Policy
  /** Those that count, in their order. */
  days: LeaveDay[]
  shares: Share[]
  description: string
  attachments: FileRecord[]
}

/** A day off that was noticed, but never asked for. */
export interface IncompleteLeave {
  id: number
  person: Person
  day: LeaveDay
}

export interface Leave {
  holidays: Holiday[]
  requests: LeaveRequest[]
  incomplete: IncompleteLeave[]
}

/** A cancellation is decided on under a number of its own, far from those of the requests. */
const CANCELLATIONS = 100_000

export const cancellationOf = (request: LeaveRequest, submittedAt: string, submittedBy?: Person): Submission => ({
  id: CANCELLATIONS + request.id,
  ...startApproval(request.person, submittedAt),
  submittedAt,
  submittedBy,
})

/** Its days are taken, or will be unless somebody says no. */
const isStanding = ({ status, cancellation }: LeaveRequest): boolean =>
  status >= Status.pending && cancellation?.status !== Status.approved

/** The requests by which somebody is, was or may be away. */
export const standingOf = ({ requests }: Leave, person: Person): LeaveRequest[] =>
  requests.filter((request) => request.person === person && isStanding(request))

export const lengthOf = (days: Pick<LeaveDay, 'part'>[]): number =>
  days.reduce((total, { part }) => total + (part === 0 ? 1 : 0.5), 0)

export const yearOf = ([first]: LeaveDay[]): number => Number(first?.date.slice(0, 4))

export const daysText = (days: number): string => `${days} ${days === 1 ? 'day' : 'days'}`
