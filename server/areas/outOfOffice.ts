/*
 * Lets people name a colleague who acts for them during their absence, see that delegation and
 * withdraw it. The routes share the company's list of delegations, and creating one also notifies
 * the delegate. Days are "YYYY-MM-DD" text throughout, so plain comparison puts them in order.
 */
import { now, readDay, today } from '../clock'
import { nextId } from '../nextId'
import { type Person, personNamed } from '../people'
import { ok, refuse, type Routes, text } from '../routes'
import { notify } from './inbox/notify'

export interface Delegation {
  id: number
  from: Person
  to: Person
  /** First and last day, as "YYYY-MM-DD". */
  start: string
  end: string
  /** The delegate has agreed. */
  accepted: boolean
}

/**
 * '0' waits for the delegate's consent, '1' is agreed but starts later, '2' has started. Ended
 * ones are filtered out before this is asked.
 */
function statusOf({ accepted, start }: Delegation) {
  if (!accepted) return '0'
  return start > today() ? '1' : '2'
}

export const outOfOffice: Routes = {
  'GET v1/outofoffice/get-user-delegation': ({ company, person }) =>
    ok(
      company.delegations
        .filter(({ from, end }) => from === person && end >= today())
        .map((delegation) => ({
          id: delegation.id,
          status: statusOf(delegation),
          start_date: delegation.start,
          end_date: delegation.end,
          delegated_to_name: delegation.to.name,
        })),
    ),
  'POST v1/outofoffice/create-delegation': ({ company, person, body }) => {
    const to = company.people.find(({ employmentId }) => employmentId === Number(body.delegated_to))
    const start = readDay(text(body.start_date))
    const end = readDay(text(body.end_date))
    if (!to || to === person || to.employer !== person.employer) return refuse('Please choose a colleague.')
    if (!start || !end) return refuse('Please choose the first and the last day.')
    if (start < today()) return refuse('The first day has passed.')
    if (end < start) return refuse('The last day lies before the first.')
    // A delegation that has ended doesn't count here, but one not yet accepted or not yet begun
    // does, so a person has one current delegation at most.
    if (company.delegations.some((other) => other.from === person && other.end >= today())) {
      return refuse('You already have a delegation. Please withdraw it first.')
    }
    // Taken before the push because the link in the notification needs it too.
    const id = nextId(company.delegations)
    company.delegations.push({ id, from: person, to, start, end, accepted: false })
    notify(company, to, {
      module: 'leaves',
      title: 'Out-of-office delegation',
      message: `${person.name} asks you to act for them from ${start} to ${end}.`,
      link: `delegation/1/${id}`,
    })
    return ok()
  },
  'POST v1/outofoffice/delete-delegation': ({ company, person, body }) => {
    // Somebody else's delegation gets the same answer as one that doesn't exist.
    const index = company.delegations.findIndex(({ id, from }) => id === Number(body.delegation_id) && from === person)
    if (index < 0) return refuse('This delegation no longer exists.', 404)
    company.delegations.splice(index, 1)
    return ok()
  },
}

/**
 * One that has begun and is accepted, so it shows status '2' until its end 60 days from the start
 * of the data.
 */
export const createDelegations = (people: Person[]): Delegation[] => [
  {
    id: 1,
    from: personNamed(people, 'grace'),
    to: personNamed(people, 'kumar'),
    start: now().subtract(2, 'days').format('YYYY-MM-DD'),
    end: now().add(60, 'days').format('YYYY-MM-DD'),
    accepted: true,
  },
]
