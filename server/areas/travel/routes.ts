/*
 * Answers the travel requests of the application. Most routes hand travelModule and a function
 * that shapes the reply to the shared request helpers, so trips are listed, found, withdrawn and
 * decided by the same code as other requests. Sending a trip has logic of its own: the owner is
 * settled, the plan read, the approval started, the trip stored, and then the approver is asked.
 */
import { nextId } from '../../nextId'
import { ownerFor } from '../../onBehalf'
import { startApproval, timestamp } from '../../requests/approvals'
import { askApprover } from '../../requests/news'
import { findOwn, listOwn, withdraw } from '../../requests/ownRequests'
import { approveMany, decideOne, findTurn, listTurns } from '../../requests/teamRequests'
import { type Call, ok, refuse, type Reply, type Routes, text } from '../../routes'
import { approvedTrips } from './approvedTrips'
import { hotels, purposes, regions, trainingCodes, transports } from './choices'
import { readPlan } from './readPlan'
import { approvalItem, approvalTripRecord, approvedItem, ownItem, tripRecord, withdrawnItem } from './records'
import { travelModule } from './travelModule'
import type { Trip } from './Trip'

/** With an `id` the trip takes the place of one that the travel desk took back. */
function create(call: Call): Reply {
  const { company, person, body } = call
  const { trips } = company.travel
  const owner = ownerFor(call)
  // This route has no id in its path, so the one from the body is put into params, where findOwn
  // looks for it.
  const returned = body.id ? findOwn(travelModule, { ...call, params: { id: text(body.id) } }) : undefined
  // Sending a trip again sets isReturned back to false, so a second try with the same id ends
  // here.
  if (returned && !returned.isReturned) return refuse('This request cannot be changed any more.')
  const submittedAt = timestamp()
  const trip: Trip = {
    id: returned?.id ?? nextId(trips),
    person: owner,
    ...readPlan(body),
    ...startApproval(owner, submittedAt),
    submittedAt,
    submittedBy: owner === person ? undefined : person,
    isReturned: false,
    files: [],
  }
  // The new trip takes the old one's place in the list and keeps its id, so the list doesn't grow.
  // A plan that readPlan refuses doesn't get this far and changes nothing.
  if (returned) trips[trips.indexOf(returned)] = trip
  else trips.push(trip)
  askApprover(travelModule, company, trip)
  return ok()
}

export const travel: Routes = {
  'GET v1/users/travel/travel_settings': () =>
    ok({
      travel_regions: regions,
      travel_purposes: purposes,
      travel_training_codes: trainingCodes,
      travel_mode_of_transports: transports,
      travel_hotels: hotels,
    }),

  'POST v1/users/travel/request/create': create,
  'GET v1/users/travel/request': (call) => listOwn(travelModule, call, ownItem),
  'GET v1/users/travel/request/withdrawn': (call) => listOwn(travelModule, call, withdrawnItem, true),
  'GET v1/users/travel/request/approved': (call) => ok(approvedTrips(call.company, ownerFor(call)).map(approvedItem)),
  'GET v1/users/travel/request/:id': (call) => ok(tripRecord(findOwn(travelModule, call))),
  'DELETE v1/users/travel/request/:id/withdraw': (call) => {
    // The reply is ok whatever withdraw returns, so a refusal has to be thrown.
    withdraw(findOwn(travelModule, call))
    return ok()
  },

  'GET v1/users/travel/approval-request': (call) => listTurns(travelModule, call, approvalItem),
  'GET v1/users/travel/approval-request/:id': (call) => ok(approvalTripRecord(findTurn(travelModule, call))),
  'POST v1/users/travel/approval-request/:id/approve-or-reject': (call) => decideOne(travelModule, call),
  'POST v1/users/travel/approval-request/bulk-approve': (call) => approveMany(travelModule, call),
}
