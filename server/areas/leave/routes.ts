/*
 * Answers the calls on leave: balances, the working week, applications, cancellations and
 * approvals. Handlers settle whom a call concerns through `actingFor`, `ownerFor` or `findReport`,
 * or get a request through `findOwn` or `findTurn`, and shape replies with the functions of
 * `records` and `balances`. They share `company.leave`, which is changed in place: `apply` adds a
 * request and drops the incomplete leave it settles, and a cancellation is attached to its
 * request. In both cases the approver is asked last, once the record is complete.
 */
import { writeDay } from '../../clock'
import type { Company } from '../../company'
import { actingFor, ownerFor } from '../../onBehalf'
import type { Person } from '../../people'
import { Status, timestamp } from '../../requests/approvals'
import { askApprover } from '../../requests/news'
import { findOwn, listOwn, withdraw } from '../../requests/ownRequests'
import { approveMany, decideOne, findTurn, listTurns } from '../../requests/teamRequests'
import { type Call, ok, refuse, type Reply, type Routes, text } from '../../routes'
import { keepUploads, readUploads } from '../../uploads'
import { absencesOf, teamOf } from '../calendar'
import { addRequest, checkApplication, readDays } from './apply'
import { breakdownOf, listedBalance, policyRecord } from './balances'
import { workingHalves } from './countDays'
import { leaveModule } from './leaveModule'
import { everyPolicy, POLICIES, type Policy, replacement } from './policies'
import {
  absenceRecord,
  approvalItem,
  approvalRequestRecord,
  ownItem,
  requestRecord,
  timesOf,
  withdrawnItem,
} from './records'
import { cancellationOf, type IncompleteLeave, type LeaveDay, standingOf } from './requests'

/**
 * The index is the day's number with Sunday as 0, the same number that `workingHalves` gets.
 */
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']
const WORKING = 1
const OFF = 2
const REST = 3

/** Which policies a list is to show: all, or those by which a day off can be made good. None, unless it says so. */
function policiesFor(query: URLSearchParams): Policy[] {
  // This wins when both parameters are set, and is the only choice that includes replacement
  // credit.
  if (query.get('all_policies') === '1') return POLICIES
  if (query.get('is_in_progress_policies') !== '1') return []
  // An incomplete leave is one single day or half day, so policies that demand a run of days, such
  // as 3 for marriage, can't settle it. Replacement credit brings days instead of taking them.
  return POLICIES.filter((policy) => policy !== replacement && !policy.rules.consecutive_days)
}

/**
 * The caller says which kind it expects, and the other kind counts as not found. Policy 21 has
 * parts and is found only as special; its part 22 has none and is found only as an ordinary one. A
 * missing number becomes NaN, which equals no id, so it ends in the same 404.
 */
function findPolicy(id: string | undefined, isSpecial: boolean): Policy {
  const policy = everyPolicy.find((one) => one.id === Number(id) && !!one.parts === isSpecial)
  if (!policy) throw refuse('This leave policy does not exist.', 404)
  return policy
}

/**
 * Adds either the breakdown or the listed balance to the policy's record, never both.
 */
const balanceRecord = ({ leave }: Company, person: Person, policy: Policy, query: URLSearchParams) => ({
  ...policyRecord(leave, person, policy),
  ...(query.get('detailed_breakdown') === '1'
    ? { detailed_breakdown: breakdownOf(leave, person, policy) }
    : listedBalance(leave, person, policy)),
})

function findReport(call: Call): Person {
  const manager = actingFor(call)
  const report = call.company.people.find(({ id }) => id === Number(call.params.id))
  // An unknown number leaves `report` undefined, which fails this comparison too, so it gets the
  // same 403 as somebody else's report.
  if (report?.manager !== manager) throw refuse('This employee does not report to you.', 403)
  return report
}

/** Whether an application asks for a day off that was noticed, under its number, and for nothing else. */
const makesGood = (id: unknown, asked: LeaveDay[], incomplete: IncompleteLeave): boolean =>
  text(id) === String(incomplete.id) &&
  asked.length === 1 &&
  asked.every(({ date, part }) => date === incomplete.day.date && part === incomplete.day.part)

/**
 * Both ways of applying end here. Nothing is stored until `checkApplication` has returned, so an
 * application that stops before then leaves requests, uploads and incomplete leave as they were.
 */
function apply(call: Call, policy: Policy): Reply {
  const { company, person, body } = call
  const { leave } = company
  const owner = ownerFor(call)
  const asked = readDays(body.details)
  const passedOver = readDays(body.details, true)
  // It is looked up for the owner, not the caller, so an assistant's application is held back by
  // it as well.
  const incomplete = leave.incomplete.find((one) => one.person === owner)
  // While a noticed day is open, no other application passes. If number 7 stands for a morning,
  // only an application naming 7 with that one date and part 1 gets through; the whole day or a
  // second date is refused.
  if (incomplete && !makesGood(body.user_external_leave_request_id, asked, incomplete)) {
    return refuse(`Please complete your leave of ${writeDay(incomplete.day.date)} first.`)
  }
  const uploads = readUploads(body.attachments)
  const description = text(body.description)
  // The days that come back, not those asked for, are what the request stores.
  const days = checkApplication(leave, { person: owner, policy, asked, passedOver, description, uploads, incomplete })
  const request = addRequest(leave, {
    person: owner,
    policy,
    days,
    description,
    attachments: [],
    submittedAt: timestamp(),
    submittedBy: owner === person ? undefined : person,
  })
  // Uploads are kept only once the request exists, which is why it starts with an empty list.
  request.attachments = keepUploads(company, uploads)
  // Without an incomplete leave this compares with undefined and removes nothing.
  leave.incomplete = leave.incomplete.filter((one) => one !== incomplete)
  askApprover(leaveModule, company, request)
  return ok()
}

export const leave: Routes = {
  'GET v1/users/leaves/balances': (call) => {
    const person = actingFor(call)
    // A delegate applies for nobody, but opens the same screen.
    const isDelegate = person !== call.person && person.assistant !== call.person
    // Somebody acting as assistant gets the other person's list; a delegate gets an empty one
    // instead of a refusal.
    const policies = isDelegate ? [] : policiesFor(call.query)
    return ok(policies.map((policy) => policyRecord(call.company.leave, person, policy)))
  },
  'GET v1/users/leaves/balances/:id': (call) =>
    ok(balanceRecord(call.company, ownerFor(call), findPolicy(call.params.id, false), call.query)),
  'GET v1/users/leaves/balances/special/:id': (call) =>
    ok(balanceRecord(call.company, ownerFor(call), findPolicy(call.params.id, true), call.query)),
  'GET v1/users/leaves/balances/direct-reports/:id': (call) => {
    const report = findReport(call)
    // Parts of special leave aren't listed on their own here, as they share its days.
    const balances = POLICIES.map((policy) => policyRecord(call.company.leave, report, policy))
    return ok({ id: report.id, name: report.name, balances })
  },
  'GET v1/users/leaves/balances/direct-reports/:id/:policy': (call) => {
    // This parameter has to read "true", unlike the others here, which are set with "1".
    const policy = findPolicy(call.params.policy, call.query.get('special') === 'true')
    return ok({ balance: balanceRecord(call.company, findReport(call), policy, call.query) })
  },

  'GET v1/users/leaves/workandholidays': (call) => {
    const owner = ownerFor(call)
    const { leave } = call.company
    // Tests single days, so a request from 30 December to 2 January shows only its December days
    // for the first year. Without a year the prefix is "null-", which matches no date.
    const inYear = ({ date }: { date: string }) => date.startsWith(`${call.query.get('year')}-`)
    // Monday comes first in the reply, though Sunday keeps the number 0.
    const week = [1, 2, 3, 4, 5, 6, 0].map((day) => ({ day, halves: workingHalves(owner, day) }))
    // One working half makes a working day in `workdays`: a Saturday with only its morning is 1
    // there, and 1 then 2 in the detailed list. A day without any is 3 on Sunday and 2 otherwise.
    // Pending requests count as utilised too, and approved ones until their cancellation is
    // approved.
    return ok({
      workdays: week.map(({ day, halves }) => ({
        name: WEEKDAYS[day],
        type: halves.length > 0 ? WORKING : day === 0 ? REST : OFF,
      })),
      workdays_detailed: week.map(({ day, halves }) => ({
        name: WEEKDAYS[day],
        details: ([1, 2] as const).map((half) => ({ type: halves.includes(half) ? WORKING : OFF, day_type: half })),
      })),
      holidays: leave.holidays.filter(inYear),
      utilised: standingOf(leave, owner).flatMap(({ days }) =>
        days.filter(inYear).map(({ date, part }) => ({ taken_date: date, time_type: part })),
      ),
    })
  },

  'POST v1/users/leaves/apply': (call) => {
    // Looked up as an ordinary policy, so one applies for a part of special leave, never for the
    // group itself.
    const policy = findPolicy(text(call.body.company_leave_policy_id), false)
    return policy === replacement ? refuse('Please apply for replacement credit instead.') : apply(call, policy)
  },
  'POST v1/users/leaves/replacement/apply': (call) =>
    Number(call.body.company_leave_replacement_policy_id) === replacement.id
      ? apply(call, replacement)
      : refuse('This leave policy does not exist.', 404),

  'GET v1/users/leaves/requests': (call) => listOwn(leaveModule, call, ownItem),
  'GET v1/users/leaves/requests/withdrawn': (call) => listOwn(leaveModule, call, withdrawnItem, true),
  'GET v1/users/leaves/requests/in-progress': ({ company, person }) =>
    ok(
      company.leave.incomplete
        .filter((incomplete) => incomplete.person === person)
        .map(({ id, day }) => ({
          user_external_leave_request_id: id,
          details: [{ date: day.date, time_type: day.part, ...timesOf(day) }],
        })),
    ),
  'GET v1/users/leaves/requests/:id': (call) => ok(requestRecord(call.company.leave, findOwn(leaveModule, call))),

  'POST v1/users/leaves/requests/:id/cancel': (call) => {
    const request = findOwn(leaveModule, call)
    // An attached cancellation bars another, whatever became of it.
    if (request.status !== Status.approved || request.cancellation) return refuse('This leave cannot be cancelled.')
    if (!text(call.body.remarks).trim()) return refuse('Please say why you cancel your leave.')
    const by = call.person === request.person ? undefined : call.person
    // The request stays approved meanwhile, so its days still count as taken until the
    // cancellation is approved. Request 12 gets a cancellation numbered 100012.
    request.cancellation = cancellationOf(request, timestamp(), by)
    askApprover(leaveModule, call.company, request, request.cancellation)
    return ok()
  },
  'GET v1/users/leaves/requests/:id/withdraw': (call) => {
    withdraw(findOwn(leaveModule, call))
    return ok()
  },

  'GET v1/users/leaves/approval-requests': (call) =>
    listTurns(leaveModule, call, (turn) => approvalItem(turn, call.query.get('withdetails') === '1')),
  'GET v1/users/leaves/approval-requests/:id': (call) =>
    ok(approvalRequestRecord(call.company.leave, findTurn(leaveModule, call))),
  'POST v1/users/leaves/approval-requests/:id/approve-or-reject': (call) => decideOne(leaveModule, call),
  'POST v1/users/leaves/approval-requests/bulk-approve': (call) => approveMany(leaveModule, call),

  'GET v1/users/leaves/team/leave-requests': (call) => {
    const { company, query } = call
    const person = actingFor(call)
    // The person's own entry, if asked for, comes before the team's.
    const people = [...(query.get('include_own_request') === '1' ? [person] : []), ...teamOf(company, person)]
    // People without absences stay in the list with an empty one.
    return ok(
      people.map((one) => ({
        name: one.name,
        leave_requests: absencesOf(company, one, query.get('start') ?? '', query.get('end') ?? '').map(absenceRecord),
      })),
    )
  },
}
