import { ownerFor } from '../onBehalf'
import { type Call, ok, refuse, type Reply } from '../routes'
import { Status, timestamp } from './approvals'
import type { RequestModule, StaffRequest } from './requestModule'
import { cancellationState, selectRows } from './selectRows'

function statesOf({ status, cancellation }: StaffRequest): number[] {
  if (!cancellation) return [status]
  const state = cancellationState(cancellation.status)
  // What was to be cancelled still stands when the cancellation was rejected.
  return state === Status.rejected ? [state, status] : [state]
}

/** The list of somebody's own requests, or of those that they withdrew. `record` writes a row. */
export function listOwn<Request extends StaffRequest>(
  module: RequestModule<Request>,
  call: Call,
  record: (request: Request) => object,
  isWithdrawn = false,
): Reply {
  const owner = ownerFor(call)
  const requests = module
    .requestsOf(call.company)
    .filter(({ person, status }) => person === owner && (status === Status.withdrawn) === isWithdrawn)
    .map((request) => ({ request, decidable: request, states: statesOf(request) }))
  const { rows, paging } = selectRows(module, requests, call.query)
  const records = rows.map(({ request }) => record(request))
  return ok(records, paging)
}

/** The one that the path names. */
export function findOwn<Request extends StaffRequest>({ requestsOf }: RequestModule<Request>, call: Call): Request {
  const owner = ownerFor(call)
  const found = requestsOf(call.company).find(({ id, person }) => id === Number(call.params.id) && person === owner)
  if (!found) throw refuse('This request does not exist.', 404)
  return found
}

/** Takes back what nobody has decided on yet: the request, or its cancellation. */
export function withdraw(request: StaffRequest) {
  if (request.status === Status.pending) {
    Object.assign(request, { status: Status.withdrawn, withdrawnAt: timestamp() })
  } else if (request.cancellation?.status === Status.pending) {
    request.cancellation = undefined
  } else {
    throw refuse('This request has been decided and cannot be withdrawn.')
  }
}
