/*
 * Fills the workflow with requests that look as if people had sent them over the past months. Each
 * row passes through the same `readFields` and `addRequest` as a real call, so its values must
 * satisfy its template. `addRow` then withdraws or decides the request and moves the decision
 * times into the past. All times count back from the present, so the data never grows old.
 */
import { now, writeTime } from '../../clock'
import { type Person, personNamed } from '../../people'
import { decide, Status } from '../../requests/approvals'
import { loseApprovers } from '../../requests/pastDecisions'
import { readFields } from './readFields'
import { addRequest, type Workflow, type WorkflowRequest } from './requests'
import { TEMPLATES } from './templates'

type State = 'pending' | 'halfway' | 'approved' | 'rejected' | 'rejectedByAdmin' | 'withdrawn'

/** A day, or a time on it, so many days after the request was sent. */
type Later = (days: number, time?: string) => string

/** What is filled in follows the order of the template's fields. */
type Row = [template: string, daysAgo: number, state: State, fill: (later: Later) => unknown[]]

/** The application's inbox speaks of the first one. */
const AINA: Row[] = [
  ['Laptop Request', 12, 'approved', (later) => ['The old one restarts by itself', 'Replacement', later(10)]],
  [
    'Training Room Booking',
    2,
    'pending',
    (later) => ['Photo workshop', 'Training', later(8), '10:30', { start: later(9, '09:00'), end: later(9, '17:30') }],
  ],
  ['Visitor Pass', 6, 'rejected', (later) => ['Puan Zarina', 'Kilat Printing', later(3), '14:00', 'Plant gate']],
  ['Business Cards', 20, 'rejectedByAdmin', () => ['Aina Rahman', 'English']],
  ['Employment Letter', 9, 'withdrawn', () => ['Tenancy', null]],
  ['Asset Disposal', 16, 'pending', () => ['FD-CAM-0117', 'The lens is broken', null]],
]

const EVERYBODY: Row[] = [
  ['Parking Permit', 300, 'approved', (later) => ['WXY 4821', later(14)]],
  [
    'Company Vehicle',
    140,
    'approved',
    (later) => ['Shah Alam', { start: later(4, '08:00'), end: later(5, '13:00') }, 'I drive myself'],
  ],
  ['Employment Letter', 80, 'approved', () => ['Bank loan', 'To whom it may concern']],
  [
    'Change of Working Hours',
    45,
    'rejected',
    (later) => [later(7), '07:30', '16:30', 'My children start school earlier'],
  ],
  [
    'After-Hours Access',
    5,
    'halfway',
    (later) => ['Office', { start: later(6, '20:00'), end: later(7, '01:30') }, 'Year-end stock take'],
  ],
  ['Flu Vaccination', 3, 'pending', () => []],
]

const REMARKS: Partial<Record<State, string>> = {
  rejected: 'Please talk to me first.',
  rejectedByAdmin: 'Your new title is not confirmed yet.',
}

/** How many approvers have decided, where it isn't all of them. */
const DECIDED: Partial<Record<State, number>> = { pending: 0, withdrawn: 0, halfway: 1 }

/**
 * Stores the request first, as `addRequest` creates the approvals that the later steps decide. A
 * row whose name matches no template throws.
 */
function addRow(workflow: Workflow, person: Person, [name, daysAgo, state, fill]: Row): WorkflowRequest {
  const template = TEMPLATES.find((one) => one.name === name)
  if (!template) throw new Error(`There is no template ${name}`)
  // The person's id spreads the sending times between 08:00 and 16:59, the same on every run: id
  // 10 gives hour 8 + 1 and minute 70 % 60, so 09:10.
  const sent = now()
    .subtract(daysAgo, 'days')
    .hour(8 + (person.id % 9))
    .minute((person.id * 7) % 60)
  // Sent on 2026-03-01, `later(9, '09:00')` gives "2026-03-10 09:00", and `later(8)` gives
  // "2026-03-09", as `trim` drops the space left by the empty time.
  const later: Later = (days, time = '') => `${sent.add(days, 'days').format('YYYY-MM-DD')} ${time}`.trim()
  const values = fill(later)
  // Values meet fields by position. A row may stop early when the remaining fields are optional: a
  // laptop request has no value for Software.
  const request = addRequest(workflow, {
    person,
    template,
    filled: readFields(
      template,
      template.fields.map(({ id }, index) => ({ field_id: id, value: values[index] })),
    ),
    submittedAt: writeTime(sent),
    isRejectedByAdmin: state === 'rejectedByAdmin',
  })

  if (state === 'withdrawn')
    Object.assign(request, { status: Status.withdrawn, withdrawnAt: writeTime(sent.add(1, 'hour')) })
  // States missing from `DECIDED` give `slice(0, undefined)`, which takes all approvers; "halfway"
  // takes the first one only, "pending" and "withdrawn" none.
  for (const { approver } of request.approvals.slice(0, DECIDED[state])) {
    decide(request, state === 'approved' || state === 'halfway', REMARKS[state] ?? '', approver)
  }
  // `decide` is given no time, so the times are set afterwards: 3 hours after sending for the
  // first approver, 23 for the second. Undecided approvals stay without one.
  request.approvals.forEach((approval, index) => {
    if (approval.decidedAt) approval.decidedAt = writeTime(sent.add(3 + index * 20, 'hours'))
  })
  return request
}

export function createWorkflow(people: Person[]): Workflow {
  const workflow: Workflow = { requests: [] }
  AINA.forEach((row) => addRow(workflow, personNamed(people, 'aina'), row))
  // Aina and Melissa are among these people too, so their own rows come on top.
  for (const person of people) EVERYBODY.forEach((row) => addRow(workflow, person, row))
  const card: Row = ['Business Cards', 1, 'pending', () => ['Melissa', 'English']]
  loseApprovers(addRow(workflow, personNamed(people, 'melissa'), card))
  return workflow
}
