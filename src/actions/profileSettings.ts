/*
 * Reads the visibility settings of the profile; refusals explain themselves in `data`.
 */
import { createController } from '../api/createController'

export const profileSettingsActionExecute = createController(
  'v1/profile/',
  { get_visibilityInfo: ['PROFILE_SETTINGS_GET_VISIBILITY_INFO', 'GET settings'] },
  { reasonIn: 'data' },
)
