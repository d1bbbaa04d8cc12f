/*
 * Answers the calls about expense claims: the policies on offer, a person's own claims and the
 * ones waiting for an approver. Nearly everything goes through the shared request helpers. Lists
 * and decisions hand them `expensesModule`, lookups of a single record hand them `everyExpense`,
 * and a record function shapes the answer. Filing, dated rates and withdrawing have steps of their
 * own here, and new claims end up in `company.expenses.claims`.
 */
import { isDay } from '../../clock'
import { nextId } from '../../nextId'
import { actingFor, ownerFor } from '../../onBehalf'
import { startApproval, timestamp } from '../../requests/approvals'
import { askApprover } from '../../requests/news'
import { findOwn, listOwn, withdraw } from '../../requests/ownRequests'
import { approveMany, decideOne, findTurn, listTurns } from '../../requests/teamRequests'
import { type Call, ok, refuse, type Reply, type Routes } from '../../routes'
import { keepUploads } from '../../uploads'
import { approvedTrips } from '../travel/approvedTrips'
import { type Claim, leaveGroup } from './claims'
import { everyExpense, expensesModule } from './expensesModule'
import { POLICIES } from './policies'
import { policyRecord, ratesOn } from './policyRecord'
import { readClaim } from './readClaim'
import { approvalClaimRecord, approvalItem, claimRecord, ownItem, withdrawnItem, withdrawnRecord } from './records'

function create(call: Call): Reply {
  const { company, person, body } = call
  const owner = ownerFor(call)
  // The trips are those of the owner, not of the person who files on somebody's behalf.
  const { expense, uploads } = readClaim(body, approvedTrips(company, owner))
  const submittedAt = timestamp()
  const id = nextId(company.expenses.claims)
  // A claim filed here holds one expense, and both carry the same id. The one timestamp serves the
  // approval and the claim, so the two can't differ.
  const claim: Claim = {
    id,
    person: owner,
    ...startApproval(owner, submittedAt),
    submittedAt,
    submittedBy: owner === person ? undefined : person,
    expenses: [{ ...expense, id, attachments: keepUploads(company, uploads) }],
  }
  // The claim is stored before its approver is asked about it.
  company.expenses.claims.push(claim)
  askApprover(expensesModule, company, claim)
  return ok()
}

/** The rates of a day, which may be older than those that come with the policy. */
function listRates({ query }: Call): Reply {
  // Ids are compared as text because the query holds text. Without the parameter nothing matches,
  // and the check of the kind below refuses that too.
  const policy = POLICIES.find(({ id }) => String(id) === query.get('company_expense_policy_id'))
  const day = query.get('start_date') ?? ''
  if (policy?.kind !== 'mileage' || !policy.isDynamic) return refuse('This expense type has no dated rates.')
  if (!isDay(day)) return refuse('Please choose the day of the journey.')
  return ok(policy.vehicles.map((vehicle) => ratesOn(vehicle, day)))
}

export const expenses: Routes = {
  'GET v1/users/expenses/company-expense-policies': (call) => {
    ownerFor(call)
    // Archived policies are left out only of this list: `listRates` still finds them by their id.
    return ok(POLICIES.filter(({ isArchived }) => !isArchived).map(policyRecord))
  },
  'GET v1/users/expenses/company-expense-policies/dynamic-rate': (call) => {
    actingFor(call)
    return listRates(call)
  },

  'GET v1/users/expenses/requests': (call) => listOwn(expensesModule, call, ownItem),
  'POST v1/users/expenses/requests': create,
  'GET v1/users/expenses/requests/withdrawn/list': (call) => listOwn(expensesModule, call, withdrawnItem, true),
  'GET v1/users/expenses/requests/show-withdrawn/:id': (call) => ok(withdrawnRecord(findOwn(everyExpense, call))),
  'GET v1/users/expenses/requests/:id': (call) => ok(claimRecord(findOwn(everyExpense, call))),
  'DELETE v1/users/expenses/requests/:id': (call) => {
    const claim = findOwn(everyExpense, call)
    withdraw(claim)
    // What was found may be one expense of a group. Then the group has to change as well, for
    // which `leaveGroup` gets all expenses of the company.
    if (claim.isMember) leaveGroup(call.company.expenses, claim)
    return ok([])
  },

  'GET v1/users/expenses/approval-requests': (call) => listTurns(expensesModule, call, approvalItem),
  'GET v1/users/expenses/approval-requests/:id': (call) => ok(approvalClaimRecord(findTurn(everyExpense, call))),
  'POST v1/users/expenses/approval-requests/:id/approve-or-reject': (call) => decideOne(expensesModule, call),
  'POST v1/users/expenses/approval-requests/bulk-approve': (call) => approveMany(expensesModule, call),
}
