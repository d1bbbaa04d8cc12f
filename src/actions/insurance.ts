/*
 * Asks the server for access to the insurance homepage.
 */
import { createController } from '../api/createController'

export const insuranceActionExecute = createController('v1/other/', {
  get_insuranceHomepage: ['INSURANCE_GET_HOMEPAGE', 'GET insurance/access'],
})
