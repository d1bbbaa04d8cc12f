import type { StaffRequest } from '../../requests/requestModule'

/** From one day to another, as "YYYY-MM-DD". */
export interface Stay {
  start: string
  end: string
}

export interface Leg {
  /** The number of the means of transport. */
  transport: string
  from: string
  to: string
  /** "YYYY-MM-DD" */
  departure: string
  /** Empty on a one-way trip. */
  return: string
  /** On which days it is work. Asked for without days, it is the whole leg. */
  official?: Stay[]
  /** For which nights a hotel is needed; without days, for the whole leg. */
  accommodation?: Stay[]
  hotel: string
  preference: string
}

/** What somebody says of a trip, with the numbers of what they chose. */
export interface Plan {
  /** 0 there and back, 1 one way, 2 through several cities. */
  type: 0 | 1 | 2
  region: string
  purpose: string
  /** Empty when there is none. */
  trainingCode: string
  description: string
  legs: Leg[]
}

/** A trip that somebody has asked for. */
export interface Trip extends StaffRequest, Plan {
  /** The travel desk took it back to have it changed. */
  isReturned: boolean
  /** Tickets and vouchers, from the travel desk. */
  files: { name: string; url: string }[]
}

export interface Travel {
  trips: Trip[]
}
