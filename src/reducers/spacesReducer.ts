import { fromData } from './replyFields'
import { slice } from './slice'

/** Where the user is checked in, and since when. */
export interface ActiveSpaceCheckin {
  check_in: string
  space_id: number
  name: string
  check_in_timezone: string
}

const initial = {
  checkInStatus: null as unknown,
  checkInDetail: {} as Partial<ActiveSpaceCheckin>,
  checkInList: [] as unknown[],
}

export const spacesReducer = slice(initial, {
  SPACES_GET_ACTIVE_CHECKINS: {
    success: (action) => {
      const checkInStatus = fromData<unknown>(action, 'check_in_status')
      if (!checkInStatus) return { checkInStatus, checkInDetail: {}, checkInList: fromData(action, 'check_in_list') }
      const { check_in, space_id, name, check_in_timezone } = fromData<ActiveSpaceCheckin>(action)
      return { checkInStatus, checkInDetail: { check_in, space_id, name, check_in_timezone }, checkInList: [] }
    },
  },
})
