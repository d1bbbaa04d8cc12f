/*
 * Keeps the check-in status with either the details of the running check-in or the
 * `check_in_list`. Each good reply fills one of the two and empties the other.
 */
import { asItCame, flag, list } from '../api/readers'
import { fromData } from './replyFields'
import { slice } from './slice'

/** What is kept of the running check-in. */
const DETAILS = ['check_in', 'space_id', 'name', 'check_in_timezone']

const initial = { checkInStatus: null as unknown, checkInDetail: {}, checkInList: [] as unknown }

export const spacesReducer = slice(initial, {
  SPACES_GET_ACTIVE_CHECKINS: {
    success: (action) => {
      const checkInStatus = fromData(action, 'check_in_status')
      // Read as a flag just for this choice; the store keeps the status as it came.
      const isCheckedIn = flag(checkInStatus)
      return {
        checkInStatus,
        checkInDetail: isCheckedIn ? Object.fromEntries(DETAILS.map((field) => [field, fromData(action, field)])) : {},
        checkInList: isCheckedIn ? [] : list(asItCame)(fromData(action, 'check_in_list')),
      }
    },
  },
})
