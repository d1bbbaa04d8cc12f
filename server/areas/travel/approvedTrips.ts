import dayjs from 'dayjs'

import type { Company } from '../../company'
import type { Person } from '../../people'
import { Status } from '../../requests/approvals'
import type { Trip } from './Trip'

/** The trips of somebody that a claim may be linked to, the latest first. */
export const approvedTrips = ({ travel }: Company, person: Person): Trip[] =>
  travel.trips.filter((trip) => trip.person === person && trip.status === Status.approved).reverse()

/** How many days each official stay goes on after its first. */
export const officialDates = ({ legs }: Trip): number[] =>
  legs.flatMap(({ official = [] }) => official.map(({ start, end }) => dayjs(end).diff(start, 'days')))
