/*
 * Builds the leave data that a company starts with: one person's own rows, a shared set of rows
 * for everybody, two faulty requests and one incomplete day. A row passes through nextDays for its
 * dates, submission for its sending time and addRow for the request itself, which is then decided
 * step by step until it has the row's state. Dates are counted from the present and variations
 * from a person's id, so the result depends only on the day, the time and the people, not on
 * chance.
 */
import dayjs, { type Dayjs } from 'dayjs'

import { type Decidable, decide, Status } from '../../requests/approvals'
import { decideAll, loseApprovers } from '../../requests/pastDecisions'
import { now, today, writeTime } from '../../clock'
import { createHolidays } from '../../holidays'
import { type Person, personNamed } from '../../people'
import { fileRecord } from '../../uploads'
import { addRequest } from './apply'
import { countDays } from './countDays'
import {
  annual,
  compassionate,
  emergency,
  family,
  hospital,
  medical,
  type Policy,
  replacement,
  study,
  timeOff,
} from './policies'
import {
  cancellationOf,
  type IncompleteLeave,
  type Leave,
  type LeaveDay,
  type LeaveRequest,
  type Part,
  yearOf,
} from './requests'

/**
 * The last three begin as approved requests and differ in their cancellation: undecided, granted
 * or refused. 'halfway' has the approval of the first approver only.
 */
type State = 'pending' | 'halfway' | 'approved' | 'rejected' | 'withdrawn' | 'cancelling' | 'cancelled' | 'kept'

/** `start` is counted in days from the present. The leave takes the next days that count, `part` of each. */
type Row = [policy: Policy, start: number, days: number, state: State, description: string, part?: Part]

/** The application's inbox speaks of the first four. */
const AINA: Row[] = [
  [annual, 12, 2, 'approved', 'A short trip to Langkawi'],
  [medical, -6, 1, 'rejected', 'Fever'],
  [emergency, -3, 1, 'withdrawn', 'A burst pipe at home'],
  [annual, 26, 2, 'pending', "My cousin's wedding in Ipoh"],
  [annual, 40, 2, 'cancelling', 'Visiting my parents'],
  [annual, 55, 1, 'kept', 'Moving house'],
  [annual, -20, 2, 'cancelled', 'Hiking'],
  [timeOff, -9, 1, 'approved', 'Parent-teacher meeting', 2],
  [replacement, -10, 1, 'pending', 'Set up the booth for the food fair'],
  [compassionate, 5, 1, 'pending', "My grandmother's funeral"],
  [medical, -45, 2, 'approved', 'Dengue fever'],
  [hospital, -75, 3, 'approved', 'Operation'],
  [family, -100, 1, 'approved', 'Taking care of my father'],
  [study, 20, 1, 'pending', 'Exam', 1],
]

/** What everybody has behind and ahead of them. It starts on another day for each. */
const EVERYBODY: Row[] = [
  [annual, -330, 3, 'approved', 'Family holiday'],
  [medical, -295, 1, 'approved', 'Migraine'],
  [annual, -250, 1, 'withdrawn', 'Errands'],
  [emergency, -215, 1, 'approved', 'Flood in the neighbourhood'],
  [annual, -185, 2, 'approved', 'Back to my hometown'],
  [medical, -155, 2, 'approved', 'Food poisoning'],
  [annual, -120, 1, 'cancelled', 'Concert'],
  [annual, -90, 1, 'approved', 'Renewing my passport', 1],
  [timeOff, -60, 1, 'rejected', 'Dentist', 2],
  [annual, -40, 1, 'approved', 'Long weekend'],
  [annual, -14, 2, 'approved', 'Rest'],
  [annual, 8, 1, 'pending', 'Open house at my in-laws'],
  [annual, 30, 2, 'halfway', 'School holidays'],
  [replacement, -30, 1, 'approved', 'Counted the stock'],
]

/**
 * `kept` is said when a cancellation is refused. States without an entry, such as 'cancelled',
 * give undefined as their remark.
 */
const REMARKS: Partial<Record<State, string>> = {
  approved: 'Enjoy the break!',
  rejected: 'Please attach the certificate and send it again.',
  kept: 'We need you on that day.',
}

const DAY = 24 * 60 * 60 * 1000

/**
 * For `start` 12 and `count` 2 this looks at the days 12 to 25 from today, lets countDays drop
 * those that don't count for the policy, and takes the first two left. Fewer come back if fewer
 * are left.
 */
function nextDays(leave: Leave, person: Person, [policy, start, count, , , part = 0]: Row): LeaveDay[] {
  const first = Date.parse(today()) + start * DAY
  // Fourteen candidates leave room for days that don't count, and are also the most a row can get.
  // Adding milliseconds to a UTC midnight and reading the date back in UTC keeps clock changes out
  // of it.
  const fortnight = Array.from({ length: 14 }, (_, index): LeaveDay => {
    const date = new Date(first + index * DAY).toISOString().slice(0, 10)
    return { date, part: 0 }
  })
  const free = countDays(leave, person, policy, fortnight)
  // Days outside the year of the list are dropped, so a row near New Year may come out shorter
  // instead of spanning two years. A day that already has a part keeps it, even if the row asks
  // for another.
  return free
    .filter((day) => yearOf([day]) === yearOf(free))
    .slice(0, count)
    .map((day) => (part === 0 || day.part !== 0 ? day : { ...day, part, ...(policy === timeOff ? TIMES : {}) }))
}

/**
 * Only partial days of `timeOff` get these hours. nextDays stands above this line but reads it
 * only when called, after the constant is set.
 */
const TIMES = { start: '14:00', end: '16:30' }
const CERTIFICATES = ['/pages/files/medical-certificate.pdf', '/pages/pictures/medical-card.png'].map(fileRecord)

/** What is urgent an assistant approves, where the approver has one. */
function approveUrgently(request: Decidable) {
  // Each approval is decided by the approver's assistant, or by the approver where there is none.
  for (const { approver } of request.approvals) {
    decide(request, true, REMARKS.approved ?? '', approver?.assistant ?? approver)
  }
}

/** Who is ill asks on the day itself, everybody else some days ahead. */
function submission({ id }: Person, policy: Policy, [first]: LeaveDay[]): Dayjs {
  // Leave that lies ahead, or has no days, counts as sent from yesterday, so no request is
  // submitted in the future.
  const day = first && first.date < today() ? dayjs(first.date) : now().subtract(1, 'day')
  const isSudden = [medical, emergency, hospital, replacement].includes(policy)
  // The id spreads the times without randomness. Person 10 asks 2 + 3 = 5 days ahead, or 0 for a
  // sudden policy, at hour 8 + 1 = 9 and minute 70 % 60 = 10, so at 09:10.
  return day
    .subtract(isSudden ? 0 : 2 + (id % 7), 'days')
    .hour(8 + (id % 9))
    .minute((id * 7) % 60)
}

function addRow(leave: Leave, person: Person, row: Row): LeaveRequest {
  const [policy, , , state, description] = row
  const days = nextDays(leave, person, row)
  const sent = submission(person, policy, days)
  const after = (hours: number) => writeTime(sent.add(hours, 'hours'))
  const isMedical = policy === medical || policy === hospital
  // A rejected medical request goes without certificates, which is what its remark complains of.
  // Only pending requests are sent by the assistant.
  const request = addRequest(leave, {
    person,
    policy,
    days,
    description,
    attachments: isMedical && state !== 'rejected' ? CERTIFICATES : [],
    submittedAt: after(0),
    submittedBy: state === 'pending' ? person.assistant : undefined,
  })
  // The order of the branches matters: 'rejected' must be caught before the emergency branch,
  // which approves whatever reaches it. 'pending' matches none of them and stays undecided.
  if (state === 'withdrawn') Object.assign(request, { status: Status.withdrawn, withdrawnAt: after(1) })
  else if (state === 'halfway') decide(request, true, '', request.approvals[0]?.approver)
  else if (state === 'rejected') decideAll(request, false, REMARKS.rejected)
  else if (state !== 'pending' && policy === emergency) approveUrgently(request)
  else if (state !== 'pending') decideAll(request, true, REMARKS.approved)
  // Runs after the decisions so that these times are the ones that remain: the first approval
  // waits from the submission, the second from an hour later, and so on.
  request.approvals.forEach((approval, index) => (approval.since = after(index)))

  // The request has been approved above by now. Its cancellation follows four hours after the
  // submission and has approvals of its own; 'cancelling' leaves them open, 'kept' refuses them.
  if (state === 'cancelling' || state === 'cancelled' || state === 'kept') {
    const cancellation = cancellationOf(request, after(4))
    if (state !== 'cancelling') decideAll(cancellation, state === 'cancelled', REMARKS[state])
    cancellation.approvals.forEach((approval, index) => (approval.since = after(4 + index)))
    request.cancellation = cancellation
  }
  return request
}

/** Two requests on which nobody can decide. */
function addFaulty(leave: Leave, person: Person) {
  loseApprovers(addRow(leave, person, [annual, 45, 1, 'pending', 'Birthday party']))
  const misled = addRow(leave, person, [annual, 50, 1, 'pending', 'Day trip'])
  misled.fault = 'The approval route of your department was changed. Please send the request again.'
}

/** The last working day before today. */
function missedDay(leave: Leave, person: Person): IncompleteLeave {
  // Only the policy, start and count of this row are read. The window runs from 14 days ago to
  // yesterday, and today stands in if no whole day is found in it.
  const days = nextDays(leave, person, [annual, -14, 14, 'pending', ''])
  const date = days.findLast((day) => day.date < today() && day.part === 0)?.date ?? today()
  return { id: 1, person, day: { date, part: 0, start: '09:00', end: '18:00' } }
}

export function createLeave(people: Person[]): Leave {
  const leave: Leave = { holidays: createHolidays(), requests: [], incomplete: [] }
  AINA.forEach((row) => addRow(leave, personNamed(people, 'aina'), row))
  for (const person of people) {
    for (const [policy, start, ...rest] of EVERYBODY) {
      // Shifts the shared rows by 0 to 20 days. Person 10 gets 50 % 21 = 8, so -330 becomes -322.
      // A start of -14 can thus land up to 6 days ahead.
      const own = start + ((person.id * 5) % 21)
      // Nobody has leave from before they joined. The dates are compared as text, which needs
      // `joined` to be "YYYY-MM-DD" as well.
      if (now().add(own, 'days').format('YYYY-MM-DD') >= person.joined) addRow(leave, person, [policy, own, ...rest])
    }
  }
  addFaulty(leave, personNamed(people, 'melissa'))
  leave.incomplete.push(missedDay(leave, personNamed(people, 'priya')))
  return leave
}
