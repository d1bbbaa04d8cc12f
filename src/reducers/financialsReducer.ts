/*
 * Keeps the banks and the currencies, each loaded by its own request.
 */
import { data } from './rules'
import { slice } from './slice'

export const financialsReducer = slice(
  { banks: [] as unknown, currencies: [] as unknown },
  { FINANCIALS_GET_ALL_BANKS: data('banks'), FINANCIALS_GET_ALL_CURRENCIES: data('currencies') },
)
