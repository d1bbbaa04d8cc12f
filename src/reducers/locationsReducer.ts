import { data } from './rules'
import { slice } from './slice'

/** States and cities are those of the country and the state that were asked for last. */
const initial = {
  incomeTaxBranches: [] as unknown,
  countries: [] as unknown,
  states: [] as unknown,
  cities: [] as unknown,
}

export const locationsReducer = slice(initial, {
  LOCATIONS_GET_INCOME_TAX_BRANCHES: data('incomeTaxBranches'),
  LOCATIONS_GET_ALL_COUNTRIES: data('countries'),
  LOCATIONS_GET_ALL_STATES: data('states'),
  LOCATIONS_GET_ALL_CITIES: data('cities'),
})
