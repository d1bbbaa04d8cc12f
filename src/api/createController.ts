import type { ThunkAction } from 'redux-thunk'

import { isOffline } from '../platform/network'
import { type ApiCall, sendRequest } from './apiClient'
import type { ApiResponse, ReasonIn } from './apiResponse'
import { getActionType } from './getActionType'
import type { RequestHeaders } from './requestHeaders'
import { rememberSession } from './session'

/** What the store hears of a call: that it begins, and how the server answered. */
export interface StoreAction {
  type: string
  response?: ApiResponse
  [field: string]: unknown
}

export type Thunk<Result> = ThunkAction<Result, unknown, unknown, StoreAction>

/** No reply came, or the store couldn't take it. */
export const NO_REPLY = -1
/** The call can't have left the device. */
export const NOT_SENT = -2
export type Outcome = ApiResponse | typeof NO_REPLY | typeof NOT_SENT

/**
 * The operation's name in the store's actions, and the method and path of its call, if the server has a part in it. Some
 * calls say elsewhere than the rest of their area why they refuse.
 */
type Row = readonly [operation: string, route?: string, reasonIn?: ReasonIn]

interface ControllerCall extends ApiCall {
  operation: string
  /** Further fields of the store action that brings the reply. */
  extra?: (body: ApiResponse) => object
}

/** The last reply came while the device reported that it had no connection. */
let isReportWrong = false

/** Takes the place of a reply that nobody is to hear. */
const never = () => new Promise<never>(() => {})

/**
 * Sends one call, and tells the store of it. The promise always resolves, but for a user who has logged out meanwhile:
 * the reply must not reach the next one.
 */
export function execute({ operation, extra, ...call }: ControllerCall): Thunk<Promise<Outcome>> {
  return async (dispatch) => {
    const goesOn = rememberSession()
    const isLate = () => Boolean(call.token) && !goesOn()
    const wasOffline = isOffline()
    try {
      dispatch({ type: getActionType(operation, 'request') })
      const response = await sendRequest(call)
      isReportWrong = await wasOffline
      if (isLate()) return await never()
      const type = getActionType(operation, response.status === 200 ? 'success' : 'fail')
      dispatch({ type, response, ...extra?.(response) })
      return response
    } catch {
      if (isLate()) return never()
      // A device may be late or wrong to report that it has no connection. It is believed when it does so all along, and
      // was right the last time.
      return !isReportWrong && (await wasOffline) && (await isOffline()) ? NOT_SENT : NO_REPLY
    }
  }
}

export type Controller<Action extends string = string> = (
  token: string | null | undefined,
  action: Action,
  parameters?: object,
  headers?: RequestHeaders,
) => Thunk<Promise<Outcome>>

/** The calls of one area of the server, each under the name by which screens ask for it. */
export function createController<Action extends string>(
  prefix: string,
  rows: Record<Action, Row>,
  area: Pick<ControllerCall, 'reasonIn' | 'extra'> = {},
): Controller<Action> {
  return (token, action, parameters, headers) => {
    const [operation, route, reasonIn = area.reasonIn] = rows[action]
    if (!route) return async (dispatch) => dispatch({ type: operation })
    const [method, path] = route.split(' ')
    return execute({ ...area, operation, route: `${method} ${prefix}${path}`, reasonIn, token, parameters, headers })
  }
}
