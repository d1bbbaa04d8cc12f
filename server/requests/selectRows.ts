import { pageOf } from '../routes'
import { Status } from './approvals'
import type { RequestModule, StaffRequest, Submission } from './requestModule'

/** The filters of the lists know a cancellation that is awaited as -4, and one that was granted as -3. */
export const cancellationState = (status: number): number =>
  ({ [Status.pending]: -4, [Status.approved]: -3 })[status] ?? status

interface Row<Request> {
  request: Request
  /** What was sent: the request, or its cancellation. */
  decidable: Submission
  /** Under which states it is found. */
  states: number[]
}

/** The page of a list that the query asks for, the latest first. */
export function selectRows<Request extends StaffRequest, Kind extends Row<Request>>(
  { describe, searchKey = 'search_emp_name_email_code' }: RequestModule<Request>,
  rows: Kind[],
  query: URLSearchParams,
) {
  const states = query.getAll('status[]').map(Number)
  const search = (query.get(searchKey) ?? '').trim().toLowerCase()
  const from = query.get('from_date') || '0'
  const to = query.get('to_date') || '9'
  const selected = rows.filter((row) => {
    const { name, email, employeeNumber } = row.request.person
    const { title, code, dates } = describe(row.request)
    return (
      (states.length === 0 || row.states.some((state) => states.includes(state))) &&
      [name, email, employeeNumber, title, code].some((text) => text.toLowerCase().includes(search)) &&
      dates.some((date) => from <= date && date <= to)
    )
  })
  selected.reverse().sort((one, other) => other.decidable.submittedAt.localeCompare(one.decidable.submittedAt))
  return pageOf(selected, query)
}
