/*
 * Builds the records in which claims are shown to their owners and approvers, both as rows of a
 * list and in full. rowOf holds what both lists share, and ownItem and approvalItem add the rest
 * under their own field names. claimRecord answers for a group with rows of its members and for a
 * single claim with expenseRecord. Withdrawn claims pass through asWithdrawn first and then take
 * the same path. Much is read from the first expense, so a claim must have at least one.
 */
import dayjs from 'dayjs'

import { type Approval, awaited, Status } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { travelModule } from '../travel/travelModule'
import { type Claim, type Expense, membersOf } from './claims'
import { expensesModule, titleOf, totalOf } from './expensesModule'
import { MYR, writeCents } from './money'
import { categoryOf, currencyEntries } from './policyRecord'

/** Receipts are to be claimed within so many days. */
const DEADLINE = 60

/**
 * Compares whole days, so day 60 is still in time and day 61 is late. One late expense makes the
 * whole claim late.
 */
const isWithinDeadline = ({ expenses, submittedAt }: Claim): 0 | 1 =>
  expenses.some(({ date }) => dayjs(submittedAt).diff(date, 'days') > DEADLINE) ? 0 : 1

/**
 * Taken from the module's description, so that the code is the same wherever a claim appears: id
 * 42 sent in 2024 gives EX2024-00042.
 */
const codeOf = (claim: Claim): string => expensesModule.describe(claim).code

const rowOf = (claim: Claim) => {
  // Empty in two cases: no step is awaited, or the awaited step has no approver. Both give null
  // for approval_pending.
  const approver = awaited(claim)?.approver
  return {
    expense_category_id: categoryOf(claim.expenses[0].policy),
    is_group_expense: claim.groupName ? 1 : 0,
    is_within_deadline: isWithinDeadline(claim),
    approval_pending: approver ? { name: approver.name } : null,
  }
}

/** A claim in the lists of its owner. */
export const ownItem = (claim: Claim) => ({
  user_expense_request_id: claim.id,
  ...rowOf(claim),
  display_name: titleOf(claim),
  request_code: codeOf(claim),
  currency: claim.expenses[0].currency.code,
  total_amount: writeCents(totalOf(claim)),
  created_at: claim.submittedAt,
  status: claim.status,
})

/** A withdrawn receipt says so itself. A journey or stay keeps the status that it had: only its place tells. */
const asWithdrawn = (claim: Claim): Claim =>
  claim.expenses[0].policy.kind === 'generic' ? claim : { ...claim, status: Status.pending }

/**
 * asWithdrawn changes the status on a copy, so the claim itself keeps the one it had.
 */
export const withdrawnItem = (claim: Claim) => ({ ...ownItem(asWithdrawn(claim)), deleted_at: claim.withdrawnAt })

/** The same in the list of an approver. */
export const approvalItem = ({ id, request: claim, approval, isOpen }: Turn<Claim>) => ({
  company_approval_routing_request_id: id,
  expense_request_id: claim.id,
  ...rowOf(claim),
  employee_name: claim.person.name,
  employee_number: claim.person.employeeNumber,
  expense_display_name: titleOf(claim),
  expense_request_code: codeOf(claim),
  currency_code: claim.expenses[0].currency.code,
  total_amount: totalOf(claim) / 100,
  request_date: claim.submittedAt,
  status: expensesModule.turnState?.(claim, approval),
  is_editable: isOpen,
})

/**
 * A step without an approver is vacant: its name is null, but position and company are empty
 * texts. Empty remarks become null.
 */
const stepRecord = ({ approver, status, remarks, decidedBy, decidedAt }: Approval) => ({
  user_name: approver?.name ?? null,
  status,
  approval_remarks: remarks || null,
  on_behalf_by: decidedBy?.name ?? null,
  company_position_name: approver?.title ?? '',
  company_name: approver?.employer.name ?? '',
  updated_at: decidedAt ?? null,
  is_vacant: !approver,
})

/** What only the kind of a claim asks for. */
function kindFields({ policy, currency, total, trip, fields, ...expense }: Expense) {
  // Null tells that no trip was named. A generic claim gets no such field; its trip shows only in
  // the travel_request_code of expenseRecord.
  const ofTrip = { ...fields, travel_request_id: trip?.id ?? null }
  // A field that was left empty on their forms counts as not asked for.
  const receipt = { receipt_number: expense.receiptNumber || null, merchant_name: expense.merchantName || null }
  switch (policy.kind) {
    case 'generic':
      // The total is a number here, 137.7 rather than "137.70", and an empty receipt number or
      // merchant stays an empty text instead of null.
      return {
        ...fields,
        currency: [currency],
        expense_total_amount: total / 100,
        receipt_number: expense.receiptNumber,
        merchant_name: expense.merchantName,
      }
    case 'mileage':
      return { ...ofTrip, ...receipt }
    case 'allowance':
      return { ...ofTrip, ...receipt, currency: [currency] }
  }
}

/**
 * The fields of the kind are spread in last, so they win over a shared one of the same name. The
 * remarks are those of the last step that has any, not simply of the last step. Whether SST
 * applies is told only for ringgit; other currencies give null.
 */
function expenseRecord(claim: Claim) {
  const [expense] = claim.expenses
  const { policy, currency, trip } = expense
  return {
    display_name: policy.name,
    company_expense_policy_id: String(policy.id),
    request_code: codeOf(claim),
    status: claim.status,
    is_within_deadline: isWithinDeadline(claim),
    is_child: claim.isMember ?? null,
    company_name: claim.person.employer.name,
    user: { name: claim.person.name },
    created_at: claim.submittedAt,
    request_by: claim.submittedBy?.name ?? null,
    approvals: claim.approvals.map(stepRecord),
    is_rejected_by_admin: claim.isRejectedByAdmin ? 1 : 0,
    available_currencies: currencyEntries(policy, currency),
    is_sst: currency === MYR ? Number(expense.isSst) : null,
    description: expense.description,
    extra_fields: policy.extraFields?.map(({ name }, index) => ({ name, value: expense.extraValues[index] })) ?? [],
    attachments: expense.attachments,
    travel_request_code: trip ? travelModule.describe(trip).code : null,
    remarks: claim.approvals.findLast(({ remarks }) => remarks)?.remarks ?? null,
    ...kindFields(expense),
  }
}

/** One of a group, as a row of it. */
const memberRecord = (claim: Claim) => {
  // A row shows the amount and currency of the member's first expense, the amount as text with two
  // decimals.
  const [{ policy, currency, total }] = claim.expenses
  return {
    user_expense_request_id: claim.id,
    expense_category_id: categoryOf(policy),
    display_name: policy.name,
    request_code: codeOf(claim),
    user: { name: claim.person.name, employee_number: claim.person.employeeNumber },
    currency: [currency],
    total_amount: writeCents(total),
    is_within_deadline: isWithinDeadline(claim),
    status: claim.status,
    created_at: claim.submittedAt,
  }
}

/**
 * A group carries only its code and status of its own; amounts, people and policies stand in the
 * rows, and approvals are left out.
 */
export const claimRecord = (claim: Claim) =>
  claim.groupName
    ? { request_code: codeOf(claim), status: claim.status, expense_requests: membersOf(claim).map(memberRecord) }
    : expenseRecord(claim)

/**
 * The status has to be replaced before the record is built, because claimRecord copies it from the
 * claim it is given.
 */
export const withdrawnRecord = (claim: Claim) => claimRecord(asWithdrawn(claim))

/** The same for an approver. */
export const approvalClaimRecord = ({ id, request, isOpen }: Turn<Claim>) => ({
  ...claimRecord(request),
  company_approval_routing_request_id: id,
  is_editable: isOpen,
})
