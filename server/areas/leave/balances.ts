/*
 * Works out how many days of a policy somebody has left, and from which balances a new request is
 * paid. No balance is stored: each is derived anew from the entitlement and from the shares that
 * standing requests carry, so a request that no longer stands gives its days back by itself.
 * drawDays produces those shares when a request is added, and the records and breakdowns below
 * present the same figures to the application.
 */
import dayjs from 'dayjs'

import { Status } from '../../requests/approvals'
import { now, today, writeDay } from '../../clock'
import type { Person } from '../../people'
import { refuse } from '../../routes'
import { credit, groupOf, type Policy, replacement } from './policies'
import { daysText, type Leave, lengthOf, type LeaveRequest, type Share, standingOf, yearOf } from './requests'

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

function entitlementOf({ joined }: Person, { days }: Policy, year: number): number {
  if (typeof days === 'number') return days
  // Service is counted in full years up to the end of the year asked about: somebody who joined on
  // 1 March 2020 has 4 years throughout 2024.
  return days(dayjs(`${year}-12-31`).diff(joined, 'years'))
}

/** What each standing request takes from a policy in a year. */
function taken(leave: Leave, person: Person, policy: Policy, year: number) {
  // A share drawn from a part also counts against the policy that it belongs to.
  const parts = [policy, ...(policy.parts ?? [])]
  return standingOf(leave, person)
    .filter(({ days }) => yearOf(days) === year)
    .map((request) => ({
      request,
      days: sum(request.shares.filter((share) => parts.includes(share.policy)).map(({ days }) => days)),
    }))
    .filter(({ days }) => days > 0)
}

const takenDays = (leave: Leave, person: Person, policy: Policy, year: number) =>
  sum(taken(leave, person, policy, year).map(({ days }) => days))

/** Days worked on days off that were approved, and not yet taken back. They don't lapse. */
function creditOf(leave: Leave, person: Person): number {
  // Requests that still wait use up credit but earn none, so the same credit can't be promised
  // twice. No year is looked at.
  const requests = standingOf(leave, person)
  const earned = requests.filter(({ policy, status }) => policy === replacement && status === Status.approved)
  const used = requests.flatMap(({ shares }) => shares).filter(({ policy }) => policy === credit)
  return sum(earned.map(({ days }) => lengthOf(days))) - sum(used.map(({ days }) => days))
}

function broughtForward(leave: Leave, person: Person, policy: Policy, year: number): number {
  const hadNone = Number(person.joined.slice(0, 4)) >= year
  if (!policy.carried || year > now().year() || hadNone) return 0
  // Only the entitlement of last year counts, not what had been brought into it, so days don't
  // pile up over the years. With 14 days, 11 of them taken and at most 5 carried, 3 come along. An
  // overdrawn year brings 0.
  const left = entitlementOf(person, policy, year - 1) - takenDays(leave, person, policy, year - 1)
  return Math.max(0, Math.min(policy.carried, left))
}

/** The days of a policy itself that are left, before anything else is drawn on. */
function daysLeft(leave: Leave, person: Person, policy: Policy, year: number): number {
  if (policy === credit) return creditOf(leave, person)
  const group = groupOf(policy)
  if (group) {
    // A part has no balance of its own but shares that of its group, and offers nothing while a
    // request for it waits.
    const isWaiting = standingOf(leave, person).some((one) => one.policy === policy && one.status === Status.pending)
    // How many of them one leave may take is a rule of the policy.
    return isWaiting ? 0 : daysLeft(leave, person, group, year)
  }
  const left = entitlementOf(person, policy, year) - takenDays(leave, person, policy, year)
  // Above zero when the next year used more than its own entitlement, which means that it lived on
  // days from this one. If 18 days were left here and the next year took 5 beyond its own, 13
  // remain.
  const sinceTaken = takenDays(leave, person, policy, year + 1) - entitlementOf(person, policy, year + 1)
  // What was brought forward from here and taken in the next year can't be taken here as well.
  return sinceTaken > 0 ? left - sinceTaken : left + broughtForward(leave, person, policy, year)
}

const balanceOf = (leave: Leave, person: Person, policy: Policy, year: number): number =>
  daysLeft(leave, person, policy, year) + (policy.usesCredit ? creditOf(leave, person) : 0)

/**
 * The order in which a request is paid: credits first, then the policy itself, then those that it
 * falls back on, each by the same rule.
 */
const sourcesOf = (policy: Policy): Policy[] => [
  ...(policy.usesCredit ? [credit] : []),
  policy,
  ...(policy.next ?? []).flatMap(sourcesOf),
]

/** From which balances so many days are taken. Refuses more than there are. */
export function drawDays(leave: Leave, person: Person, policy: Policy, year: number, days: number): Share[] {
  // Shrinks with each source, so the sources have to be visited in order. A balance below zero
  // gives nothing instead of adding to what is open.
  let open = days
  const shares = sourcesOf(policy).flatMap((source) => {
    const share = { policy: source, days: Math.max(0, Math.min(open, daysLeft(leave, person, source, year))) }
    open -= share.days
    return share.days > 0 ? share : []
  })
  // With 4 days asked for and 3 found, 1 stays open and the message names 4 - 1 = 3.
  if (open > 0) throw refuse(`You have only ${daysText(days - open)} of ${policy.name} left.`)
  return shares
}

const flagsOf = ({ rules, notice, parts }: Policy) => ({
  ...rules,
  ...(notice ? { start_apply_date: dayjs(today()).add(notice, 'days').format('YYYY-MM-DD') } : {}),
  ...(parts ? { is_special_policy: 1 } : {}),
})

/** Some policies are known by a name of their own. */
function idOf(policy: Policy) {
  if (policy === replacement) return { company_leave_replacement_policy_id: policy.id, is_replacement_policy: 1 }
  return policy.parts ? { company_leave_special_policy_id: policy.id } : { company_leave_policy_id: policy.id }
}

/** All that somebody may take of a policy in a year, by where it comes from. */
const entitlementsOf = (leave: Leave, person: Person, policy: Policy, year: number) => [
  { title: `Entitlement for ${year}`, value: entitlementOf(person, policy, year) },
  ...(policy.carried
    ? [{ title: `Brought forward from ${year - 1}`, value: broughtForward(leave, person, policy, year) }]
    : []),
  ...(policy.usesCredit ? [{ title: 'Replacement credits', value: creditOf(leave, person) }] : []),
]

/** A policy with somebody's balance. */
export function policyRecord(leave: Leave, person: Person, policy: Policy, year = now().year()): object {
  // Parts and fallback policies are nested as full records for the same year. Where a policy has
  // none, the field stays undefined and JSON leaves it out.
  const recordsOf = (policies?: Policy[]) => policies?.map((one) => policyRecord(leave, person, one, year))
  const entitled = sum(entitlementsOf(leave, person, policy, year).map(({ value }) => value))
  return {
    ...idOf(policy),
    display_name: policy.name,
    balance: balanceOf(leave, person, policy, year),
    // The real server writes some numbers as text.
    entitled: entitled.toFixed(2),
    ...flagsOf(policy),
    ...(policy === replacement ? { limit: entitled } : {}),
    ...(policy.usesCredit ? { replacement_credit_balance: creditOf(leave, person) } : {}),
    leave_policies: recordsOf(policy.parts),
    subLeaves: recordsOf(policy.next),
  }
}

/**
 * Each request goes by its first day, with the days it took from this policy, which can be fewer
 * than it lasts.
 */
const itemsOf = (requests: { request: LeaveRequest; days: number }[]) =>
  requests.map(({ request, days }) => ({ title: writeDay(request.days[0]?.date ?? ''), value: days }))

/** The same in two plain lists. */
export function listedBalance(leave: Leave, person: Person, policy: Policy) {
  const year = now().year()
  return {
    entitlement_details: entitlementsOf(leave, person, policy, year).map(({ title, value }) => ({
      type: title,
      entitled: value,
      used: 0,
    })),
    utilisation_details: itemsOf(taken(leave, person, policy, year)).map(({ title, value }) => ({
      type: title,
      entitled: 0,
      used: value,
    })),
  }
}

/** How a balance comes about, section by section. */
export function breakdownOf(leave: Leave, person: Person, policy: Policy) {
  const year = now().year()
  const all = taken(leave, person, policy, year)
  const section = (title: string, status: number) => {
    const requests = all.filter(({ request }) => request.status === status)
    const value = sum(requests.map(({ days }) => days))
    return { title, value, ...(requests.length > 0 ? { breakdown: itemsOf(requests) } : {}) }
  }
  const entitled = entitlementsOf(leave, person, policy, year)
  const { leave_count: most } = policy.rules
  const limits = [
    ...(most ? [{ title: 'One request', value: most }] : []),
    ...(policy.notice ? [{ title: 'Notice', value: `${daysText(policy.notice)} ahead` }] : []),
  ]
  // What is left comes from balanceOf and not from total less taken, because days that the next
  // year used up can lower it as well.
  return [
    {
      type: 'entitlement',
      title: 'Entitlement',
      breakdown: [entitled],
      summary: { title: 'Total', value: sum(entitled.map(({ value }) => value)) },
    },
    {
      type: 'deduction',
      title: 'Taken',
      breakdown: [[section('Approved', Status.approved), section('Waiting for approval', Status.pending)]],
      summary: { title: 'Total', value: sum(all.map(({ days }) => days)) },
    },
    { type: 'balance', title: 'Balance', summary: { title: 'Left', value: balanceOf(leave, person, policy, year) } },
    ...(limits.length > 0 ? [{ type: 'limit', title: 'Limits', breakdown: [limits] }] : []),
  ]
}
