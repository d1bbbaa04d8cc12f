/*
 * Asks the server for the address of the flexi-benefits homepage.
 */
import { createController } from '../api/createController'

export const flexiBenefitsActionExecute = createController('v1/flexi-benefits/', {
  get_flexi_benefits_url: ['FLEXI_BENEFITS_GET_HOMEPAGE', 'GET url'],
})
