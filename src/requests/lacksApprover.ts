import { RequestStatus } from '../ui/requestStatus'

/** An approver's part in the decision. */
interface Step {
  status: number
  /** Nobody can decide: the approver's account was closed. */
  isVacant: boolean
}

/** Whether a request waits for somebody who has left. Those who decided before they left do no harm. */
export const lacksApprover = (status: number | undefined, steps: Step[] = []): boolean =>
  status === RequestStatus.pending && steps.some((step) => step.isVacant && step.status === RequestStatus.pending)
