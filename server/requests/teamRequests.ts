import { actingFor, approversFor } from '../onBehalf'
import type { Person } from '../people'
import { type Call, ok, refuse, type Reply, text } from '../routes'
import { type Approval, approvalBy, approvalId, awaited, decide } from './approvals'
import { askApprover, tellOwner } from './news'
import type { RequestModule, StaffRequest, Submission } from './requestModule'
import { cancellationState, selectRows } from './selectRows'

/** What an approver is, or was, asked to decide: a request, or its cancellation. */
export interface Turn<Request extends StaffRequest> {
  /** The number of the approval. */
  id: number
  request: Request
  decidable: Submission
  approval: Approval
  /** The approver may decide now. */
  isOpen: boolean
}

/** All that has come to an approver so far. Nobody decides on their own requests, also not in the place of another. */
const turnsOf = <Request extends StaffRequest>(
  { requestsOf }: RequestModule<Request>,
  { company, person }: Call,
  approver: Person,
): Turn<Request>[] =>
  requestsOf(company).flatMap((request) =>
    [request, request.cancellation].flatMap((decidable) => {
      const approval = decidable && approvalBy(decidable, approver)
      if (!approval) return []
      const isOpen = awaited(decidable) === approval && request.person !== person && !request.fault
      return { id: approvalId(decidable, decidable.approvals.indexOf(approval)), request, decidable, approval, isOpen }
    }),
  )

function stateOf<Request extends StaffRequest>(
  { turnState }: RequestModule<Request>,
  { request, decidable, approval }: Turn<Request>,
): number {
  if (decidable !== request) return cancellationState(decidable.status)
  return turnState?.(request, approval) ?? request.status
}

/** The list of what came to a manager, or to all managers for whom the caller acts. `record` writes a row. */
export function listTurns<Request extends StaffRequest>(
  module: RequestModule<Request>,
  call: Call,
  record: (turn: Turn<Request>) => object,
): Reply {
  const turns = approversFor(call).flatMap((approver) =>
    turnsOf(module, call, approver.manager).map((turn) => ({
      ...turn,
      states: [stateOf(module, turn)],
      manager: approver.record,
    })),
  )
  const { rows, paging } = selectRows(module, turns, call.query)
  const records = rows.map((turn) => ({ ...record(turn), manager: turn.manager }))
  return ok(records, paging)
}

/** The one that the path names. */
export function findTurn<Request extends StaffRequest>(
  module: RequestModule<Request>,
  call: Call,
  numberOf = ({ id, decidable }: Turn<Request>) => module.openedBy?.(decidable) ?? id,
): Turn<Request> {
  const turns = turnsOf(module, call, actingFor(call))
  const turn = turns.find((one) => numberOf(one) === Number(call.params.id))
  if (!turn) throw refuse('This request does not exist.', 404)
  return turn
}

function decideTurn<Request extends StaffRequest>(
  module: RequestModule<Request>,
  { company, person }: Call,
  { request, decidable }: Turn<Request>,
  isApproved: boolean,
  remarks = '',
) {
  decide(decidable, isApproved, remarks, person)
  if (awaited(decidable)) askApprover(module, company, request, decidable)
  else tellOwner(module, company, request, decidable, person, isApproved)
}

/** Approves or rejects the one that the path names. */
export function decideOne<Request extends StaffRequest>(module: RequestModule<Request>, call: Call): Reply {
  const turn = findTurn(module, call, ({ id }) => id)
  const isApproved = Number(call.body.is_approved) === 1
  const remarks = text(call.body.remarks)
  if (!turn.isOpen) return refuse('This request does not wait for your decision.')
  if (!isApproved && !remarks.trim()) return refuse('Please say why you reject the request.')
  decideTurn(module, call, turn, isApproved, remarks)
  return ok()
}

/** Approves all that the body names, as far as they wait for the caller. */
export function approveMany<Request extends StaffRequest>(module: RequestModule<Request>, call: Call): Reply {
  const ids = [call.body.company_approval_routing_request_ids].flat().map(Number)
  const turns = approversFor(call)
    .flatMap(({ manager }) => turnsOf(module, call, manager))
    .filter(({ id, isOpen }) => isOpen && ids.includes(id))
  if (turns.length === 0) return refuse('None of these requests waits for your decision.')
  turns.forEach((turn) => decideTurn(module, call, turn, true))
  return ok(undefined, { total_approved: turns.length })
}
