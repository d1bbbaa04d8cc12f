import { createInbox } from './areas/inbox'
import { createDelegations } from './areas/outOfOffice'
import { createEmployers } from './employers'
import { createLeave } from './leave/seed'
import { createPeople } from './people'
import { createPushChannel } from './push'
import type { Upload } from './uploads'

/** All that the server knows, and that its calls change. An area with a state of its own adds it here. */
export function createCompany() {
  const employers = createEmployers()
  const people = createPeople(employers)
  return {
    employers,
    people,
    /** Older versions of the application are asked to update. */
    oldestVersion: '3.0.0',
    inbox: createInbox(people),
    delegations: createDelegations(people),
    leave: createLeave(people),
    /** Files that came with requests. */
    uploads: [] as Upload[],
    push: createPushChannel(),
  }
}

export type Company = ReturnType<typeof createCompany>
