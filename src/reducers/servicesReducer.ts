/*
 * Keeps the service history from the latest good reply.
 */
import { data } from './rules'
import { slice } from './slice'

export const servicesReducer = slice({ transactions: [] as unknown }, { SERVICES_GET_HISTORY: data('transactions') })
