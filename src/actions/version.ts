/*
 * Reads the version settings that concern a forced update.
 */
import { createController } from '../api/createController'

export const versionActionExecute = createController('v1/settings/', {
  get_appVersion: ['GET_APP_VERSION', 'GET force-update-version'],
})
