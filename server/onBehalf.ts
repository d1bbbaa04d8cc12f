import { today } from './clock'
import type { Company } from './company'
import type { Person } from './people'
import { type Call, refuse, text } from './routes'

interface ManagerActedFor {
  manager: Person
  /** An assistant also sees and sends the manager's own requests. */
  isAssistant: boolean
  /** A delegate decides on the team's requests while the manager is away. */
  isDelegate: boolean
}

export function managersActedFor({ people, delegations }: Company, person: Person): ManagerActedFor[] {
  const away = delegations
    .filter(({ to, accepted, start, end }) => to === person && accepted && start <= today() && today() <= end)
    .map(({ from }) => from)
  return people
    .map((manager) => ({
      manager,
      isAssistant: manager.assistant === person,
      isDelegate: away.includes(manager),
    }))
    .filter(({ isAssistant, isDelegate }) => isAssistant || isDelegate)
}

/** Whose work a call is about: that of the manager whom it names, else of the caller. */
export function actingFor({ company, person, query, body }: Call): Person {
  const employmentId = Number(query.get('pa_manager_employment_id') ?? text(body.pa_manager_employment_id))
  if (!employmentId) return person
  const found = managersActedFor(company, person).find(({ manager }) => manager.employmentId === employmentId)
  if (!found) throw refuse('You may not act for this manager.', 403)
  return found.manager
}

/** Whose own requests a call is about. A delegate decides for the manager, but neither sees nor sends the manager's own. */
export function ownerFor(call: Call): Person {
  const owner = actingFor(call)
  if (owner !== call.person && owner.assistant !== call.person) {
    throw refuse("Only an assistant may see and send the manager's own requests.", 403)
  }
  return owner
}

const managerRecord = ({ manager, isAssistant, isDelegate }: ManagerActedFor) => ({
  email: manager.email,
  employment_info_id: manager.employmentId,
  is_pa: isAssistant,
  isOOO: isDelegate ? 1 : 0,
})

/** As the choice of a manager lists them. */
export const managerToChoose = (one: ManagerActedFor) => ({ user_name: one.manager.name, ...managerRecord(one) })

interface Approver {
  manager: Person
  /** Only on the lists of all teams, which tell one manager's requests from another's. */
  record?: object
}

/** Whose decisions a call is about: of one manager, or of all for whom the caller acts. */
export function approversFor(call: Call): Approver[] {
  if (call.query.get('all_team_requests') !== '1') return [{ manager: actingFor(call) }]
  const served = managersActedFor(call.company, call.person)
  if (served.length === 0) throw refuse('You act for no manager.', 403)
  return served.map((one) => ({ manager: one.manager, record: { name: one.manager.name, ...managerRecord(one) } }))
}
