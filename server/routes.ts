import type { IncomingHttpHeaders } from 'node:http'

import type { Company } from './company'
import type { Person } from './people'

/** What a caller who may not have signed in brings. */
export interface OpenCall {
  company: Company
  /** The pieces of the path that its pattern names with a colon. */
  params: Record<string, string>
  query: URLSearchParams
  /** The fields of the JSON text, or of the form, that came with the call. */
  body: Record<string, unknown>
  /** The same exactly as it came; signatures are made over it. */
  rawBody: string
  headers: IncomingHttpHeaders
}

export interface Call extends OpenCall {
  /** Who is signed in. */
  person: Person
}

/** Handlers return a reply; a helper deep inside one may also throw it. */
export class Reply {
  constructor(
    readonly body: string | Buffer,
    readonly headers: Record<string, string>,
    readonly httpStatus = 200,
    /** A refusal, as those calls give it that say in `data` why. */
    readonly inData?: Reply,
  ) {}
}

const json = (body: object, httpStatus?: number) =>
  new Reply(JSON.stringify(body), { 'Content-Type': 'application/json' }, httpStatus)

/** `more` stands beside `data` at the root of the reply. */
export const ok = (data?: unknown, more?: object): Reply => json({ status: 200, message: 'Success', data, ...more })

/**
 * The reason is for the user. Without a status of its own the refusal travels as HTTP 200, as the real server sends
 * those that come from the company's rules.
 */
export function refuse(reason: string, status = 400, more?: object, httpStatus = status === 400 ? 200 : status): Reply {
  const { body, headers } = json({ status, message: reason, data: 'ERR_41', ...more })
  return new Reply(body, headers, httpStatus, json({ status, message: 'Refused', data: reason, ...more }, httpStatus))
}

/** Data names pages of this server without a host. Each caller gets the one at which it reaches the server. */
export const withOrigin = (body: string, origin: string) => body.replaceAll('"/pages/', `"${origin}/pages/`)

type Handler = (call: Call) => Reply
type OpenHandler = (call: OpenCall) => Reply

/** Such as `{ 'GET v1/news/get-news': (call) => ok(…) }`. */
export type Routes = Record<string, Handler | { open: OpenHandler }>

/** A route that needs no sign-in. */
export const anyone = (open: OpenHandler) => ({ open })

/** A field that should hold text. Anything else counts as empty. */
export const text = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

const PAGE_SIZE = 30

/** The page that the query asks for, the first when it asks for none, with what a list reply carries beside it. */
export function pageOf<Row>(rows: Row[], query: URLSearchParams, key = 'page') {
  const end = Math.max(1, Number(query.get(key)) || 1) * PAGE_SIZE
  return {
    rows: rows.slice(end - PAGE_SIZE, end),
    paging: {
      pagination: { has_more: end < rows.length ? 1 : 0 },
      message: end < rows.length ? 'Scroll down for more' : "That's everything",
    },
  }
}

export interface Match {
  /** The route as its area names it. */
  route: string
  handler: Routes[string]
  params: Record<string, string>
}

/** Finds the route of a call. Where several fit, the one with the fewest named pieces is meant. */
export function createRouter(tables: Routes[]) {
  const routes = tables.flatMap(Object.entries<Routes[string]>).map(([route, handler]) => ({
    route,
    handler,
    pattern: new RegExp(`^${route.replaceAll('.', '\\.').replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`),
    named: route.split(':').length,
  }))
  routes.sort((one, other) => one.named - other.named)
  const names = routes.map(({ route }) => route)
  const twice = names.find((route, index) => names.indexOf(route) !== index)
  if (twice) throw new Error(`Two areas answer ${twice}`)

  return (method: string, path: string): Match | undefined => {
    for (const { route, handler, pattern } of routes) {
      const pieces = `${method} ${path}`.match(pattern)
      if (!pieces) continue
      const params = Object.entries(pieces.groups ?? {}).map(([name, text]) => [name, decodeURIComponent(text)])
      return { route, handler, params: Object.fromEntries(params) }
    }
  }
}
