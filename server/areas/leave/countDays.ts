import { writeDay } from '../../clock'
import type { Person } from '../../people'
import { refuse } from '../../routes'
import { type Policy, replacement } from './policies'
import { type Leave, type LeaveDay, type Part, standingOf } from './requests'

const MORNING = 1
const AFTERNOON = 2
const HALVES: Part[] = [MORNING, AFTERNOON]
const halvesOf = (part: Part): Part[] => (part === 0 ? HALVES : [part])

/** The halves of a weekday, 0 for Sunday, that somebody works. Who works half a day works the morning. */
export const workingHalves = ({ workingWeek }: Person, weekday: number): Part[] =>
  HALVES.slice(0, (workingWeek[weekday] ?? 0) * 2)

const write = ({ date, part }: LeaveDay) =>
  writeDay(date) + (part === 0 ? '' : ` (${part === MORNING ? 'morning' : 'afternoon'})`)

/** The halves of a date on which somebody is, was or may be away. */
const takenOn = (leave: Leave, person: Person, date: string): Part[] =>
  standingOf(leave, person)
    .flatMap(({ days }) => days)
    .filter((day) => day.date === date)
    .flatMap(({ part }) => halvesOf(part))

/** Who asks for a day twice doesn't know of the first request, and has to hear of it. */
export function refuseTaken(leave: Leave, person: Person, asked: LeaveDay[]) {
  const again = asked.find((day) => takenOn(leave, person, day.date).some((half) => halvesOf(day.part).includes(half)))
  if (again) throw refuse(`You already asked for ${write(again)}.`)
}

/**
 * What remains of the days asked for once those are left out that don't count under the policy or are taken. A whole
 * day shrinks to the half that is left of it. Who asks for one half means that half, and is refused if it can't be had.
 */
export function countDays(leave: Leave, person: Person, policy: Policy, asked: LeaveDay[]): LeaveDay[] {
  return asked.flatMap((day) => {
    const isHoliday = leave.holidays.some(({ date }) => date === day.date)
    const working = isHoliday ? [] : workingHalves(person, new Date(day.date).getUTCDay())
    const taken = takenOn(leave, person, day.date)
    const free = HALVES.filter((half) => {
      const counts =
        policy === replacement ? !working.includes(half) : !policy.rules.count_day_as || working.includes(half)
      return counts && !taken.includes(half)
    })
    const [half] = halvesOf(day.part).filter((each) => free.includes(each))
    if (half === undefined) {
      if (day.part === 0) return []
      throw refuse(`${write(day)} does not count.`)
    }
    if (day.part !== 0 && !policy.rules.allow_half_day && free.length === 2 && working.length !== 1) {
      throw refuse(`${policy.name} is taken in whole days.`)
    }
    return { ...day, part: day.part === 0 && free.length === 2 ? 0 : half }
  })
}
