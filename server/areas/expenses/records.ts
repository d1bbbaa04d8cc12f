import dayjs from 'dayjs'

import { type Approval, approvalId, awaited } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { travelModule } from '../travel/travelModule'
import { type Claim, membersOf } from './claims'
import { expensesModule, titleOf, totalOf } from './expensesModule'
import { MYR, writeCents } from './money'
import { categoryOf, currencyEntries } from './policyRecord'

/** Receipts are to be claimed within so many days. */
const DEADLINE = 60

const isWithinDeadline = ({ expenses, submittedAt }: Claim): 0 | 1 =>
  expenses.some(({ date }) => dayjs(submittedAt).diff(date, 'days') > DEADLINE) ? 0 : 1

const codeOf = (claim: Claim): string => expensesModule.describe(claim).code

const rowOf = (claim: Claim) => ({
  expense_category_id: categoryOf(claim.expenses[0].policy),
  is_group_expense: claim.groupName ? 1 : 0,
  is_within_deadline: isWithinDeadline(claim),
  approval_pending: { name: awaited(claim)?.approver?.name ?? '' },
})

/** A claim in the lists of its owner. */
export const ownItem = (claim: Claim) => ({
  user_expense_request_id: claim.id,
  ...rowOf(claim),
  display_name: titleOf(claim),
  request_code: codeOf(claim),
  currency: claim.expenses[0].currency.code,
  total_amount: writeCents(totalOf(claim)),
  created_at: claim.submittedAt,
  deleted_at: claim.withdrawnAt ?? null,
  status: claim.status,
})

/** The same in the list of an approver. */
export const approvalItem = ({ request: claim, approval, isOpen }: Turn<Claim>) => ({
  company_approval_routing_request_id: approvalId(claim),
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

const requestFields = (claim: Claim) => ({
  user_expense_request_id: claim.id,
  request_code: codeOf(claim),
  status: claim.status,
  is_within_deadline: isWithinDeadline(claim),
  company_name: claim.person.employer.name,
  user: { name: claim.person.name, employee_number: claim.person.employeeNumber },
  created_at: claim.submittedAt,
  request_by: claim.submittedBy?.name ?? null,
  approvals: claim.approvals.map(stepRecord),
  is_rejected_by_admin: claim.isRejectedByAdmin ? 1 : 0,
  is_child: !!claim.isMember,
})

function expenseRecord(claim: Claim) {
  const [expense] = claim.expenses
  const { policy, currency, total, fields, trip } = expense
  return {
    ...requestFields(claim),
    expense_category_id: categoryOf(policy),
    company_expense_policy_id: policy.id,
    display_name: policy.name,
    currency: [currency],
    available_currencies: currencyEntries(policy, currency),
    expense_total_amount: total / 100,
    total_amount: writeCents(total),
    is_sst: currency === MYR ? Number(expense.isSst) : null,
    receipt_number: expense.receiptNumber,
    merchant_name: expense.merchantName,
    description: expense.description,
    extra_fields: policy.extraFields?.map(({ name }, index) => ({ name, value: expense.extraValues[index] })) ?? [],
    attachments: expense.attachments,
    travel_request_id: trip?.id ?? null,
    travel_request_code: trip ? travelModule.describe(trip).code : null,
    remarks: claim.approvals.findLast(({ remarks }) => remarks)?.remarks ?? null,
    ...fields,
  }
}

export const claimRecord = (claim: Claim) =>
  claim.groupName
    ? { ...requestFields(claim), display_name: claim.groupName, expense_requests: membersOf(claim).map(expenseRecord) }
    : expenseRecord(claim)

/** The same for an approver. */
export const approvalClaimRecord = ({ request, isOpen }: Turn<Claim>) => ({
  ...claimRecord(request),
  company_approval_routing_request_id: approvalId(request),
  is_editable: isOpen,
})
