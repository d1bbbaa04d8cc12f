/*
 * Keeps the shared spaces of a company and who is in them. The maps of visitors are the only
 * state: checking in adds an entry, checking out deletes it, and counts and status are read from
 * them each time. The routes see the spaces through spacesFor, so one that belongs to another
 * employer seems not to exist. Nobody may be in two spaces at once; the check-in route keeps this
 * rule, and findVisited, which stops at the first match, relies on it.
 */
import { writeTime } from '../clock'
import type { Employer } from '../employers'
import { accounts, type Person, personNamed } from '../people'
import { type Call, ok, refuse, type Routes } from '../routes'
import { inZone } from '../zones'

/** A place of the company with desks that people share. */
export interface Space {
  id: number
  name: string
  employer: Employer
  /** None where there is always room. */
  places?: number
  /** What the QR code at its door says. */
  code: string
  zone: string
  /** Who is checked in, and since which moment. */
  visitors: Map<Person, number>
}

const HOUR = 3_600_000
const MALAYSIA = 'Asia/Kuala_Lumpur'

/**
 * Here visitors is just a number, which createSpaces replaces with as many people.
 */
type Row = Pick<Space, 'name' | 'places' | 'code'> & { visitors: number; zone?: string }

/**
 * The position of a row gives the space its id, and the last row is the one where Kumar is checked
 * in.
 */
const SPACES: Row[] = [
  { name: 'Level 3, window side', places: 10, code: 'CEF-SPACE-1', visitors: 4 },
  { name: 'Level 3, garden side', places: 10, code: 'CEF-SPACE-2', visitors: 5 },
  { name: 'Level 2, quiet desks', places: 10, code: 'CEF-SPACE-3', visitors: 10 },
  // One desk broke while somebody sat at each.
  { name: 'Level 2, project desks', places: 10, code: 'CEF-SPACE-4', visitors: 11 },
  { name: 'Canteen', code: 'CEF-SPACE-5', visitors: 7 },
  { name: 'Jakarta office', places: 6, code: 'Kantor Jakarta', visitors: 0, zone: 'Asia/Jakarta' },
]

/** Of the people whom one can sign in as, only Kumar is checked in. */
export function createSpaces(people: Person[]): Space[] {
  const kumar = personNamed(people, 'kumar')
  // Leaves out those who have an account, so whoever signs in, apart from Kumar, starts checked in
  // nowhere.
  const colleagues = people.filter(
    ({ employer, username }) =>
      employer === kumar.employer && !accounts.some((account) => account.username === username),
  )
  const since = Date.now() - 2 * HOUR
  // splice takes the people off the front of the list, so nobody lands in two spaces. The rows ask
  // for 4 + 5 + 10 + 11 + 7 = 37 colleagues. With fewer, the later spaces would get less than
  // their number.
  const spaces = SPACES.map(({ visitors, zone = MALAYSIA, ...space }, index) => ({
    ...space,
    id: index + 1,
    employer: kumar.employer,
    zone,
    visitors: new Map(colleagues.splice(0, visitors).map((person) => [person, since])),
  }))
  spaces.at(-1)?.visitors.set(kumar, since)
  return spaces
}

/**
 * A space can hold more people than places, as 11 at 10 desks, so an equals sign alone would let
 * others in there. Without places it is never full.
 */
const isFull = ({ places, visitors }: Space) => places !== undefined && visitors.size >= places

const spacesFor = ({ company, person }: Call) => company.spaces.filter(({ employer }) => employer === person.employer)

const findVisited = (call: Call) => spacesFor(call).find(({ visitors }) => visitors.has(call.person))

/**
 * Where there is no limit, capacity is 0 and available_capacity drops out of the JSON.
 */
const spaceRecord = ({ id, name, places, code, visitors }: Space) => ({
  id,
  name,
  capacity: places ?? 0,
  available_capacity: places,
  actives_count: visitors.size,
  check_in_data: code,
})

export const spaces: Routes = {
  'GET v1/spaces/active-checkins': (call) => {
    const visited = findVisited(call)
    const since = visited?.visitors.get(call.person)
    if (!visited || !since) return ok({ check_in_status: false, check_in_list: spacesFor(call).map(spaceRecord) })
    return ok({
      check_in_status: true,
      check_in: writeTime(inZone(since, visited.zone)),
      check_in_timezone: visited.zone,
      space_id: visited.id,
      name: visited.name,
    })
  },
  'POST v1/spaces/checkin/:id': (call) => {
    const space = spacesFor(call).find(({ id }) => id === Number(call.params.id))
    const visited = findVisited(call)
    if (!space) return refuse('This space does not exist any more.', 404)
    // Comes before the question of room, so somebody who is already in a full space hears where
    // they are, not that it is full.
    if (visited) return refuse(`You are checked in to "${visited.name}". Please check out there first.`)
    if (isFull(space)) return refuse(`"${space.name}" is full. Please choose another space.`)
    space.visitors.set(call.person, Date.now())
    return ok()
  },
  'POST v1/spaces/checkout': (call) => {
    // delete says true when it removed the person. Without a visited space the result is
    // undefined, and the request is refused.
    const isOut = findVisited(call)?.visitors.delete(call.person)
    return isOut ? ok() : refuse('You are not checked in anywhere.')
  },
}
