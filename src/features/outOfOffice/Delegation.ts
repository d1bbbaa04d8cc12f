import { oooActionExecute } from '../../actions/ooo'
import { day, id, list, record, text, type ValueOf } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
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
