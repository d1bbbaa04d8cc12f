import { today } from '../../clock'
import { approvalId, approvalRecord, awaited, Status } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { officialDates } from './approvedTrips'
import { NO_TRAINING, purposes, regions, trainingCodes, transports } from './choices'
import { routeOf, spanOf, travelModule } from './travelModule'
import type { Leg, Trip } from './Trip'

const TYPES = ['Return', 'One-Way', 'Multi-City']

const nameOf = (choices: { id: string; display_name: string }[], id: string) =>
  choices.find((choice) => choice.id === id)?.display_name ?? ''

/** What every record says of a trip. */
const tripFields = (trip: Trip) => ({
  request_code: travelModule.describe(trip).code,
  travel_type: trip.type,
  travel_type_string: TYPES[trip.type],
  request_status: trip.status,
  withdraw_by_travel_desk: Number(trip.isReturned),
})

/** To its owner, a trip that was withdrawn before today still says that it is pending: only its list tells. */
const ownStatus = ({ status, withdrawnAt }: Trip): number =>
  withdrawnAt && withdrawnAt < today() ? Status.pending : status

const placeAndTime = (trip: Trip) => ({ travel_location: routeOf(trip), ...spanOf(trip) })

const listFields = (trip: Trip) => ({
  ...tripFields(trip),
  ...placeAndTime(trip),
  created_at: trip.submittedAt,
  attachments: trip.files,
})

/** A trip in the lists of its owner. */
export const ownItem = (trip: Trip) => ({
  ...listFields(trip),
  user_travel_request_id: trip.id,
  request_status: ownStatus(trip),
})

export const withdrawnItem = (trip: Trip) => ({
  ...ownItem(trip),
  company_approval_routing_request_id: approvalId(trip),
})

/** A trip that a claim may be linked to. */
export const approvedItem = (trip: Trip) => ({
  user_travel_request_id: trip.id,
  request_code: travelModule.describe(trip).code,
  travel_type_string: TYPES[trip.type],
  ...placeAndTime(trip),
  total_official_dates: officialDates(trip),
})

/** A trip in the list of an approver. */
export const approvalItem = ({ id, request, decidable, approval, isOpen }: Turn<Trip>) => ({
  company_approval_routing_request_id: id,
  is_editable: isOpen,
  status: approval.status,
  approval_pending: { name: awaited(decidable)?.approver?.name ?? '' },
  request_user_details: { user: { name: request.person.name, employee_number: request.person.employeeNumber } },
  travel_request_details: listFields(request),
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

const detailFields = (trip: Trip) => ({
  ...tripFields(trip),
  region: nameOf(regions, trip.region),
  purpose: nameOf(purposes, trip.purpose),
  training_code: [NO_TRAINING, ...trainingCodes].find(({ id }) => id === trip.trainingCode)?.name ?? null,
  description: trip.description,
  travel_legs: trip.legs.map(legRecord),
  approvals: trip.approvals.map((approval) => {
    const { remarks, ...record } = approvalRecord(approval)
    return { ...record, approval_remarks: remarks }
  }),
})

const aroundFields = ({ person, submittedBy }: Trip) => ({
  company_name: person.employer.name,
  request_by: submittedBy?.name ?? null,
})

/** A trip in full, for its owner, who may send it again. */
export const tripRecord = (trip: Trip) => ({
  ...detailFields(trip),
  ...aroundFields(trip),
  user_travel_request_id: trip.id,
  request_status: ownStatus(trip),
  travel_region_id: trip.region,
  travel_purpose_id: trip.purpose,
  travel_training_code_id: trip.trainingCode || null,
})

/** The same for an approver, whom only the list tells whose trip it is. */
export const approvalTripRecord = ({ request, isOpen }: Turn<Trip>) => ({
  is_editable: isOpen,
  status: request.status,
  ...aroundFields(request),
  request_details: detailFields(request),
})
