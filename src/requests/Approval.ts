import type { Flag } from '../api/byValue'
import { RequestStatus } from '../ui/requestStatus'
import type { ApprovalStep } from './ApprovalRoute'

/** An approver's part in the decision, as the server writes it. */
export interface Approval {
  /** Missing once the approver's account was closed. */
  user?: { name: string } | null
  approval_status: number
  on_behalf_by?: string | null
  remarks?: string | null
  company_position_name?: string | null
  company_name?: string | null
  created_at?: string | null
  /** When it was decided. */
  updated_at?: string | null
  is_rejected_by_admin?: Flag
}

/** The same as a step of the timeline. */
export const stepOf = ({ user, company_name, ...approval }: Approval): ApprovalStep => ({
  ...approval,
  user_name: user?.name ?? '',
  companyName: company_name,
})

/** Whether a request waits for somebody who has left. Those who decided before they left do no harm. */
export const lacksApprover = (
  status: number | undefined,
  approvals: Pick<Approval, 'user' | 'approval_status'>[] = [],
): boolean =>
  status === RequestStatus.pending &&
  approvals.some(({ user, approval_status }) => !user && approval_status === RequestStatus.pending)
