/*
 * Fills a new company with trips whose dates are counted from the present, so that past, coming
 * and undecided ones are there whenever it is started. Each short row is turned into a full trip
 * by addTrip, which builds the legs, starts the approval and then plays through the decisions that
 * the row's state asks for. The trips share one growing list, from which nextId takes their ids,
 * so the order in which rows are added matters.
 */
import { now, writeTime } from '../../clock'
import { nextId } from '../../nextId'
import { type Person, personNamed } from '../../people'
import { decide, startApproval, Status } from '../../requests/approvals'
import { decideAll, loseApprovers } from '../../requests/pastDecisions'
import { hotels, NO_TRAINING } from './choices'
import type { Leg, Travel, Trip } from './Trip'

/**
 * With "halfway" the first approver has agreed and the rest is open. "returned" is stored as
 * withdrawn too, but with isReturned set, which lets its owner send it again.
 */
type State = 'pending' | 'halfway' | 'approved' | 'rejected' | 'withdrawn' | 'returned'

/** `start` is counted in days from the present. A trip through several places has a leg to each, `nights` long. */
type Row = [type: Trip['type'], places: string, start: number, nights: number, state: State, description: string]

/** The numbers of their regions. */
const REGIONS: Record<string, string> = {
  'Kota Kinabalu': '2',
  Kuching: '2',
  Singapore: '3',
  Bangkok: '3',
  London: '4',
}

/**
 * These are also the places of the names in TYPES in records.ts. Without "as const" they would be
 * plain numbers and wouldn't fit the type of a row.
 */
const [RETURN, ONE_WAY, MULTI_CITY] = [0, 1, 2] as const

/** The application's inbox speaks of the first two, and of Joshua's. */
const AINA: Row[] = [
  [RETURN, 'Kuala Lumpur, Kota Kinabalu', 14, 4, 'approved', 'Photographs for the catalogue at the pineapple farms'],
  [RETURN, 'Kuala Lumpur, Johor Bahru', -9, 1, 'withdrawn', 'Tasting at the southern branch'],
]
const JOSHUA: Row[] = [[RETURN, 'Kuala Lumpur, Singapore', 25, 2, 'pending', 'Brand summit']]

const MORE_OF_AINA: Row[] = [
  [MULTI_CITY, 'Kuala Lumpur, Penang, Ipoh', 33, 2, 'pending', 'Road show for the festive hampers'],
  [ONE_WAY, 'Kuala Lumpur, Melaka', -4, 1, 'rejected', 'Food fair'],
  [RETURN, 'Kuala Lumpur, Kuching', 48, 3, 'returned', 'Opening of the new branch'],
  [RETURN, 'Kuala Lumpur, Bangkok', -60, 3, 'approved', 'Trade fair for packaging'],
]

/** Whoever works in the office has been on the way. It starts on another day for each. */
const OFFICE: Row[] = [
  [RETURN, 'Kuala Lumpur, Penang', -260, 2, 'approved', 'Visiting retailers'],
  [RETURN, 'Kuala Lumpur, Singapore', -200, 1, 'rejected', 'Food exhibition'],
  [ONE_WAY, 'Ipoh, Kuala Lumpur', -140, 0, 'approved', 'Back from the factory'],
  [RETURN, 'Kuala Lumpur, Johor Bahru', -75, 1, 'approved', 'Meeting the southern team'],
  [MULTI_CITY, 'Kuala Lumpur, Kota Kinabalu, Kuching', 10, 2, 'halfway', 'Branches in the east'],
  [RETURN, 'Kuala Lumpur, Melaka', 28, 1, 'pending', 'Training on the new system'],
]

/**
 * A state that is missing here, such as "returned", is decided without a remark.
 */
const REMARKS: Partial<Record<State, string>> = {
  approved: 'Have a good trip!',
  rejected: 'Please join by video this time.',
}

/**
 * Trips share this very array as their files, so changing it in place for one would change it for
 * the others.
 */
const TICKETS = [
  { name: 'Flight ticket.pdf', url: '/pages/files/flight-ticket.pdf' },
  { name: 'Boarding pass.png', url: '/pages/pictures/boarding-pass.png' },
]

const dayFromNow = (days: number) => now().add(days, 'days').format('YYYY-MM-DD')

/**
 * Each place after the first gets a leg that starts from the place before it. "Kuala Lumpur,
 * Penang, Ipoh" gives two legs.
 */
function legsOf([type, places, start, nights]: Row): Leg[] {
  const stops = places.split(', ')
  return stops.slice(1).map((to, index) => {
    // A leg begins on the day the one before it ends: with start 33 and 2 nights, the first runs
    // from day 33 to 35 and the second from 35 to 37.
    const first = start + index * nights
    const [departure, end] = [dayFromNow(first), dayFromNow(first + nights)]
    // With 4 nights from day 14, the work lasts from day 14 to 16 and goes on on day 18, so day 17
    // is free. The hotel changes with odd and even days; "& 1" gives 0 or 1 for days in the past
    // too, where "% 2" could give -1.
    return {
      transport: to in REGIONS ? '1' : '3',
      from: stops[index] ?? '',
      to,
      departure,
      return: type === ONE_WAY ? '' : end,
      // In the middle of a long trip there is a day off.
      official:
        nights < 4
          ? [{ start: departure, end }]
          : [
              { start: departure, end: dayFromNow(first + nights - 2) },
              { start: end, end },
            ],
      accommodation: nights > 0 ? [{ start: departure, end }] : undefined,
      hotel: nights > 0 ? (hotels[first & 1] ?? '') : '',
      preference: nights > 2 ? 'An aisle seat, and a room away from the lift' : '',
    }
  })
}

function addTrip(trips: Trip[], person: Person, row: Row): Trip {
  const [type, places, start, , state, description] = row
  // A trip is sent 3 to 7 days before it starts, or before today if it lies ahead, between 8 and
  // 16 o'clock. For start -9 and person 7 that is 14 days ago at 15 o'clock.
  const sent = now()
    .add(Math.min(start, 0) - 3 - (person.id % 5), 'days')
    .hour(8 + (person.id % 9))
  const after = (hours: number) => writeTime(sent.add(hours, 'hours'))
  const trip: Trip = {
    id: nextId(trips),
    person,
    type,
    region: REGIONS[places.split(', ').at(-1) ?? ''] ?? '1',
    purpose: description.startsWith('Training') ? '2' : '1',
    trainingCode: description.startsWith('Training') ? '1' : NO_TRAINING.id,
    description,
    legs: legsOf(row),
    ...startApproval(person, after(0)),
    submittedAt: after(0),
    submittedBy: state === 'pending' ? person.assistant : undefined,
    isReturned: state === 'returned',
    files: state === 'approved' && start > -100 ? TICKETS : [],
  }
  // The trip has to be in the list before the next one is built, since nextId is given that list.
  trips.push(trip)

  // A returned trip is approved by all at first, and its status is overwritten below. A pending or
  // withdrawn one is left undecided.
  if (state === 'halfway') decide(trip, true, '', trip.approvals[0]?.approver)
  else if (state !== 'pending' && state !== 'withdrawn') decideAll(trip, state !== 'rejected', REMARKS[state])
  // This comes after the decisions, so that the withdrawal, 30 hours after sending, has the last
  // word on the status.
  if (state === 'withdrawn' || state === 'returned') {
    Object.assign(trip, { status: Status.withdrawn, withdrawnAt: after(30) })
  }
  // The steps follow each other by an hour: the first waits from the moment of sending, the second
  // from an hour later. It is done last, so these times stand whatever was set above.
  trip.approvals.forEach((approval, index) => (approval.since = after(index)))
  return trip
}

export function createTravel(people: Person[]): Travel {
  const trips: Trip[] = []
  const add = (username: string, rows: Row[]) =>
    rows.forEach((row) => addTrip(trips, personNamed(people, username), row))
  // These two come first because the inbox speaks of their trips, and a trip added before them
  // would shift the ids.
  add('aina', AINA)
  add('joshua', JOSHUA)
  add('aina', MORE_OF_AINA)
  for (const person of people.filter(({ workingWeek }) => workingWeek[6] === 0)) {
    // The shift is 0 to 16 days: for person 7 it is 21 % 17 = 4, so the trip at -260 starts at
    // -256. It is too small to carry a past trip into the future.
    OFFICE.forEach(([type, places, start, ...rest]) =>
      addTrip(trips, person, [type, places, start + ((person.id * 3) % 17), ...rest]),
    )
  }
  const exhibition: Row = [RETURN, 'Kuala Lumpur, London', 70, 5, 'pending', 'Food exhibition']
  // The approvals must exist before loseApprovers can change them, so it works on the trip that
  // addTrip returns.
  loseApprovers(addTrip(trips, personNamed(people, 'melissa'), exhibition))
  return { trips }
}
