import { RequestStatus } from '../ui/requestStatus'

/** What the server calls a cancellation that is awaited, and one that was granted. */
const cancellations = new Map<number, number>([
  [RequestStatus.pending, -4],
  [RequestStatus.approved, -3],
])

/** The statuses that belong under a filter, those of cancellations included. */
export function withCancellations(filter: number): number[] {
  const cancellation = cancellations.get(filter)
  return cancellation === undefined ? [filter] : [filter, cancellation]
}
