import { Status } from '../approvals'
import { codeOf } from './records'
import type { LeaveRequest } from './requests'
import type { Turn } from './turns'

/** The filters of the lists know a cancellation that is awaited as -4, and one that was granted as -3. */
const cancellationState = (status: number) => ({ [Status.pending]: -4, [Status.approved]: -3 })[status] ?? status

export function statesOf({ status, cancellation }: LeaveRequest): number[] {
  if (!cancellation) return [status]
  const state = cancellationState(cancellation.status)
  // Leave whose cancellation was rejected still stands.
  return state === Status.rejected ? [state, status] : [state]
}

export const turnStates = ({ request, decidable }: Turn): number[] => [
  decidable === request ? request.status : cancellationState(decidable.status),
]

const matches = (request: LeaveRequest, search: string): boolean => {
  const { name, email, employeeNumber } = request.person
  return [name, email, employeeNumber, request.policy.name, codeOf(request)].some((text) =>
    text.toLowerCase().includes(search),
  )
}

interface Row {
  request: LeaveRequest
  states: number[]
  sentAt: string
}

/** The rows of a list that the query asks for, the latest first. */
export function selectRequests<Kind extends Row>(rows: Kind[], query: URLSearchParams): Kind[] {
  const states = query.getAll('status[]').map(Number)
  const search = query.get('search_emp_name_email_code')?.trim().toLowerCase() ?? ''
  const from = query.get('from_date') || '0'
  const to = query.get('to_date') || '9'
  return rows
    .filter(
      (row) =>
        (states.length === 0 || row.states.some((state) => states.includes(state))) &&
        matches(row.request, search) &&
        row.request.days.some(({ date }) => from <= date && date <= to),
    )
    .reverse()
    .sort((one, other) => other.sentAt.localeCompare(one.sentAt))
}
