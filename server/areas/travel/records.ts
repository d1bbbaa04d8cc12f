import { approvalId, approvalRecord, awaited } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { NO_TRAINING, purposes, regions, trainingCodes, transports } from './choices'
import { routeOf, spanOf, travelModule } from './travelModule'
import type { Leg, Trip } from './Trip'

const TYPES = ['Return', 'One-Way', 'Multi-City']

const nameOf = (choices: { id: string; display_name: string }[], id: string) =>
  choices.find((choice) => choice.id === id)?.display_name ?? ''

/** A trip in the lists of its owner. */
export const ownItem = (trip: Trip) => ({
  user_travel_request_id: trip.id,
  request_code: travelModule.describe(trip).code,
  travel_type: trip.type,
  travel_type_string: TYPES[trip.type],
  travel_location: routeOf(trip),
  ...spanOf(trip),
  created_at: trip.submittedAt,
  request_status: trip.status,
  withdraw_by_travel_desk: Number(trip.isReturned),
  attachments: trip.files,
})

const requesterRecord = ({ person }: Trip) => ({ user: { name: person.name, employee_number: person.employeeNumber } })

const turnRecord = ({ request, decidable, approval, isOpen }: Turn<Trip>) => ({
  company_approval_routing_request_id: approvalId(decidable),
  is_editable: isOpen,
  status: approval.status,
  approval_pending: { name: awaited(decidable)?.approver?.name ?? '' },
  request_user_details: requesterRecord(request),
})

/** The same in the list of an approver. */
export const approvalItem = (turn: Turn<Trip>) => ({
  ...turnRecord(turn),
  travel_request_details: ownItem(turn.request),
})

const legRecord = (leg: Leg) => ({
  travel_mode_of_transport_id: leg.transport,
  mode_of_transport: nameOf(transports, leg.transport),
  travel_from: leg.from,
  travel_to: leg.to,
  depart_date: leg.departure,
  return_date: leg.return || null,
  has_official_date: leg.official ? 1 : 0,
  official_dates: leg.official ?? [],
  required_accommodation: leg.accommodation ? 1 : 0,
  accommodation_dates: leg.accommodation ?? [],
  travel_preference: leg.preference,
  hotel_preference: leg.hotel || null,
})

export const tripRecord = (trip: Trip) => ({
  ...ownItem(trip),
  travel_region_id: trip.region,
  region: nameOf(regions, trip.region),
  travel_purpose_id: trip.purpose,
  purpose: nameOf(purposes, trip.purpose),
  travel_training_code_id: trip.trainingCode || null,
  training_code: [NO_TRAINING, ...trainingCodes].find(({ id }) => id === trip.trainingCode)?.name ?? null,
  description: trip.description,
  company_name: trip.person.employer.name,
  request_by: trip.submittedBy?.name ?? null,
  travel_legs: trip.legs.map(legRecord),
  approvals: trip.approvals.map((approval) => {
    const { remarks, ...record } = approvalRecord(approval)
    return { ...record, approval_remarks: remarks }
  }),
})

export const approvalTripRecord = (turn: Turn<Trip>) => ({
  ...turnRecord(turn),
  request_details: tripRecord(turn.request),
})
