/*
 * Reads two fixed lists, banks and currencies, which take no parameters.
 */
import { createController } from '../api/createController'

export const financialsActionExecute = createController('v1/financials/', {
  get_all_banks: ['FINANCIALS_GET_ALL_BANKS', 'GET banks'],
  get_all_currencies: ['FINANCIALS_GET_ALL_CURRENCIES', 'GET currencies'],
})
