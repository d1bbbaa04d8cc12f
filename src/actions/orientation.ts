/*
 * Reads the orientation pages with one call without parameters.
 */
import { createController } from '../api/createController'

export const orientationActionExecute = createController('v1/orientation/', {
  get_orientation_pages: ['ORIENTATION_GET_ORIENTATION_PAGES', 'GET get-pages'],
})
