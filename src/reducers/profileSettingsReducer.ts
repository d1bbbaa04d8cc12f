import { fromData } from './replyFields'
import { noOutcome, refused } from './rules'
import { slice } from './slice'

/** Whether a section of the profile shows, and which of its fields. A flag is set when it is there and not 0. */
export interface VisibilitySetting {
  config_name: string
  is_visible?: number
  is_show_all_fields?: number
  fields?: string[]
}

export const profileSettingsReducer = slice(
  { ...noOutcome, visibilityInfo: [] as VisibilitySetting[] },
  {
    PROFILE_SETTINGS_GET_VISIBILITY_INFO: {
      success: (action) => ({ error: false, visibilityInfo: fromData(action) }),
      fail: refused,
    },
  },
)
