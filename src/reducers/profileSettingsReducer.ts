import { flag, list, record, text, type ValueOf } from '../api/readers'
import { fromData } from './replyFields'
import { noOutcome, refused } from './rules'
import { slice } from './slice'

/** Whether a section of the profile shows, and which of its fields. */
export const visibilitySetting = record({
  config_name: text,
  is_visible: flag,
  is_show_all_fields: flag,
  /** An empty list hides all fields; a missing one leaves them to the section's other entries. */
  fields: (value) => (value == null ? undefined : list(text)(value)),
})
export type VisibilitySetting = ValueOf<typeof visibilitySetting>

export const profileSettingsReducer = slice(
  { ...noOutcome, visibilityInfo: [] as VisibilitySetting[] },
  {
    PROFILE_SETTINGS_GET_VISIBILITY_INFO: {
      success: (action) => ({ error: false, visibilityInfo: list(visibilitySetting)(fromData(action)) }),
      fail: refused,
    },
  },
)
