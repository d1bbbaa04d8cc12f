/*
 * Reads the lists behind address and tax fields. States depend on a country and cities on a state,
 * so their `id` is that of the parent.
 */
import { createController } from '../api/createController'

export const locationsActionExecute = createController('v1/locations/', {
  get_all_income_tax_branches: ['LOCATIONS_GET_INCOME_TAX_BRANCHES', 'GET income-tax-branches'],
  get_all_countries: ['LOCATIONS_GET_ALL_COUNTRIES', 'GET countries'],
  get_all_states: ['LOCATIONS_GET_ALL_STATES', 'GET states?countryId={{id}}'],
  get_all_cities: ['LOCATIONS_GET_ALL_CITIES', 'GET cities?stateId={{id}}'],
})
