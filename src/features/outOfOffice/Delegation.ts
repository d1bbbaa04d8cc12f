import { oooActionExecute } from '../../actions/ooo'
import { day, id, list, record, text, type ValueOf } from '../../api/readers'
import { as, atHand, isUnanswered, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'

/** A colleague who acts for the user while the user is away. */
export const delegation = record({
  id,
  /** "0" pending, "1" accepted, "2" active. */
  status: text,
  start_date: day,
  end_date: day,
  delegated_to_name: text,
})
export type Delegation = ValueOf<typeof delegation>

export const fetchDelegations = (call: Call): Promise<Reply<Delegation[]>> =>
  call(oooActionExecute, 'getDelegation').then(as(list(delegation)))

/** The one that is meant, if the server still has it. It may also refuse because there is none. */
export async function findDelegation(
  call: Call,
  isMeant: (one: Delegation) => boolean,
): Promise<Reply<Delegation | undefined>> {
  const reply = await fetchDelegations(call)
  if (!reply.ok && isUnanswered(reply)) return reply
  return atHand(reply.ok ? reply.data.find(isMeant) : undefined)
}
