import { AppConfig } from '../platform/configuration'
import { inTime } from '../platform/inTime'
import { stringFormat } from '../platform/textHelpers'
import { type ApiResponse, bodyOf, type ReasonIn } from './apiResponse'
import { requestHeaders, type RequestHeaders } from './requestHeaders'
import { noteWrite } from './writes'

export interface ApiCall {
  /** Method and path below "/api/", such as "GET v1/news/list?{{queryString}}". */
  route: string
  token?: string | null
  /** Fill the path, and are the body of every call but GET. */
  parameters?: object
  headers?: RequestHeaders
  reasonIn?: ReasonIn
}

let sessionEnded: (refusedToken: string) => void = () => {}

/** `listener` runs when the server says that the user is signed in on another device, with the token that it refused. */
export function onSessionEnded(listener: typeof sessionEnded): void {
  sessionEnded = listener
}

/** Yields the body of any reply, whatever its HTTP status. Fails only when no complete reply comes in time. */
export async function sendRequest({ route, token, parameters, headers, reasonIn }: ApiCall): Promise<ApiResponse> {
  const [method = '', path = ''] = route.split(' ')
  const sent = method === 'GET' || !parameters ? undefined : JSON.stringify(parameters)
  const work = inTime(async (signal) => {
    const reply = await fetch(`${AppConfig.API_URL.replace(/\/$/, '')}/api/${stringFormat(path, parameters)}`, {
      method,
      headers: requestHeaders(token, headers),
      body: sent,
      signal,
      // A browser would hold the call back until an equal one, which nobody waits for any more, has its answer. Phones
      // ignore this: there, plugins/withPlainNetworking.ts has no replies kept.
      cache: 'no-store',
    })
    const said = bodyOf(await reply.json().catch(() => undefined), reasonIn)
    // A gateway refuses without JSON, as when the files are too large. A question is still unanswered then.
    const isRefused = method !== 'GET' && reply.status >= 400 && reply.status < 500
    const body = said ?? (isRefused ? { status: reply.status } : undefined)
    // A body without a status comes from a server that broke down, or from a gateway: the call may have been done all
    // the same.
    if (!body || (body.status === undefined && reply.status >= 500)) throw new Error('No reply of the server')
    if (token && !reply.ok && body.redirectToLogin) sessionEnded(token)
    // Whoever calls too often may be told so in words alone.
    return reply.status === 429 ? { ...body, status: 429 } : body
  }, sent?.length)
  return method === 'GET' ? work : noteWrite(work)
}
