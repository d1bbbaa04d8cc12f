import type { Company } from '../company'
import type { Person } from '../people'
import type { Approval, Decidable } from './approvals'

/** What is sent to the approvers, perhaps by an assistant. */
export interface Submission extends Decidable {
  submittedAt: string
  submittedBy?: Person
}

/** What somebody asks for, in any module. */
export interface StaffRequest extends Submission {
  person: Person
  withdrawnAt?: string
  /** Asked for once the request was approved. */
  cancellation?: Submission
  /** Why nobody can decide on it. */
  fault?: string
}

interface Description {
  /** Such as "Annual Leave". */
  title: string
  /** All that is asked for, such as "2 days of Annual Leave". */
  subject: string
  code: string
  /** The days by which a range of dates finds the request, as "YYYY-MM-DD". */
  dates: string[]
  /** What its links need besides. */
  info?: object
}

/** What lists, decisions and messages need to know of the requests of a module. */
export interface RequestModule<Request extends StaffRequest> {
  /** The key of the module, and the word with which its links begin. */
  key: string
  link: string
  /** Such as "Leave request". */
  noun: string
  /** The name under which its lists take a search text, where that isn't the usual one. */
  searchKey?: string
  requestsOf: (company: Company) => Request[]
  describe: (request: Request) => Description
  /** The number by which an approver opens it, where that isn't the approval's. */
  openedBy?: (request: Decidable) => number
  /** Under which state an approver finds it, where that isn't simply the request's own. */
  turnState?: (request: Request, approval: Approval) => number
}
