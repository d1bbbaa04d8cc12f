import { createDocuments } from './areas/documents/seed'
import { createExpenses } from './areas/expenses/seed'
import { createCases } from './areas/helpdesk/seed'
import { createInbox } from './areas/inbox/seed'
import { createLeave } from './areas/leave/seed'
import { createDelegations } from './areas/outOfOffice'
import { createProfile } from './areas/profile/seed'
import type { Lead } from './areas/salesKit/leads'
import { createStore } from './areas/store/seed'
import { createSpaces } from './areas/spaces'
import { createStatusCheckin } from './areas/statusCheckin/seed'
import { createTimeTracking } from './areas/timeTracking/seed'
import { createTravel } from './areas/travel/seed'
import { createWorkflow } from './areas/workflow/seed'
import { createEmployers } from './employers'
import { createPeople } from './people'
import { createPushChannel } from './push'
import type { Upload } from './uploads'

/** Makes a value when it is first asked for, and gives the same from then on. */
function once<Value>(make: () => Value) {
  let made: { value: Value } | undefined
  return () => (made ??= { value: make() }).value
}

/**
 * All that the server knows, and that its calls change. An area with a state of its own adds it here. What takes long to
 * make waits until somebody uses the area, as most tests look at one only.
 */
export function createCompany() {
  const employers = createEmployers()
  const people = createPeople(employers)
  const leave = once(() => createLeave(people))
  const travel = once(() => createTravel(people))
  const expenses = once(() => createExpenses(people, travel()))
  const timeTracking = once(() => createTimeTracking(people))
  const profile = once(() => createProfile(people))
  const workflow = once(() => createWorkflow(people))
  const documents = once(() => createDocuments(people))
  const store = once(() => createStore(people))
  return {
    employers,
    people,
    /** Older versions of the application are asked to update. */
    oldestVersion: '3.0.0',
    inbox: createInbox(people),
    delegations: createDelegations(people),
    cases: createCases(people),
    spaces: createSpaces(people),
    statusCheckin: createStatusCheckin(people),
    get leave() {
      return leave()
    },
    get expenses() {
      return expenses()
    },
    get timeTracking() {
      return timeTracking()
    },
    get travel() {
      return travel()
    },
    get profile() {
      return profile()
    },
    get workflow() {
      return workflow()
    },
    get documents() {
      return documents()
    },
    get store() {
      return store()
    },
    /** Possible customers, from the forms of the sales kit. */
    leads: [] as Lead[],
    /** Files that came with requests. */
    uploads: [] as Upload[],
    push: createPushChannel(),
  }
}

export type Company = ReturnType<typeof createCompany>
