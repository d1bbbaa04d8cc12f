/*
 * Answers requests below /api, /pages and /development from one company object and passes the rest
 * on. handle() picks by path, answer() reads the body, records the call and finds its route, and
 * replyTo() runs the handler after control has decided whether the call may go ahead. The result
 * comes back to handle() as a Reply or as the word 'disconnect' and is written out there. Company
 * and control live as long as the server, so what one request changes, the next one sees.
 */
import type { IncomingMessage, ServerResponse } from 'node:http'

import { addressBook } from './areas/addressBook'
import { auth } from './areas/auth'
import { calendar } from './areas/calendar'
import { checklists } from './areas/checklists'
import { documentFiles, documents } from './areas/documents/routes'
import { employer } from './areas/employer'
import { expenses } from './areas/expenses/routes'
import { helpdesk } from './areas/helpdesk/routes'
import { inbox } from './areas/inbox/routes'
import { leave } from './areas/leave/routes'
import { lookups } from './areas/lookups'
import { news } from './areas/news'
import { orientation } from './areas/orientation'
import { outOfOffice } from './areas/outOfOffice'
import { personalAssistant } from './areas/personalAssistant'
import { profile } from './areas/profile/routes'
import { reports } from './areas/reports'
import { resources } from './areas/resources'
import { salesKit, salesKitPages } from './areas/salesKit/routes'
import { spaces } from './areas/spaces'
import { statusCheckin } from './areas/statusCheckin/routes'
import { settings } from './areas/settings'
import { paymentPages } from './areas/store/paymentPage'
import { inList, store } from './areas/store/routes'
import { timeTracking } from './areas/timeTracking/routes'
import { rosterPages } from './areas/timeTracking/rosterPages'
import { travel } from './areas/travel/routes'
import { user } from './areas/user'
import { webModules } from './areas/webModules'
import { workflow } from './areas/workflow/routes'
import { wrongHeader } from './commonHeaders'
import { createCompany } from './company'
import { createControl } from './control'
import { articles } from './pages/articles'
import { developmentPages } from './pages/development'
import { feedback } from './pages/feedback'
import { files } from './pages/files'
import { geocoding } from './pages/geocoding'
import { miniApps } from './pages/miniApps'
import { modulePages } from './pages/modulePages'
import { withReason } from './reasons'
import { createRouter, type Match, type OpenCall, refuse, Reply, type Routes, withOrigin } from './routes'
import { uploadedFiles } from './uploads'

/** Where the calls of the application are answered. A new area joins here. */
const AREAS = [
  settings,
  auth,
  employer,
  checklists,
  helpdesk,
  resources,
  news,
  orientation,
  inbox,
  user,
  profile,
  lookups,
  addressBook,
  outOfOffice,
  personalAssistant,
  webModules,
  statusCheckin,
  spaces,
  leave,
  calendar,
  timeTracking,
  reports,
  travel,
  expenses,
  workflow,
  documents,
  salesKit,
  store,
]

async function readText(request: IncomingMessage): Promise<string> {
  const pieces: Buffer[] = []
  for await (const piece of request) pieces.push(piece)
  // Decoding waits for the last piece, since a character of several bytes, such as "é", may be
  // split between two pieces.
  return Buffer.concat(pieces).toString()
}

/** A body that isn't a record counts as an empty one. */
function readFields(body: string, type = ''): Record<string, unknown> {
  // Tested by its beginning because a charset may follow the type. Of a repeated field the last
  // value stays: "a=1&a=2" gives { a: '2' }.
  if (type.startsWith('application/x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(body))
  try {
    // Object() keeps handlers from reading fields of null: "null" becomes {}, and "5" an object
    // without fields of its own.
    return Object(JSON.parse(body))
  } catch {
    return {}
  }
}

/**
 * A handler that is an object with open() runs without a sign-in; a plain function runs once the
 * token has led to a person.
 */
function replyOf(handler: Routes[string], call: OpenCall): Reply {
  if (typeof handler !== 'function') return handler.open(call)
  const token = call.headers.authorization?.replace('Bearer ', '')
  // Without a header the token is undefined, and so may be that of people who haven't signed in.
  // The first test keeps these two from matching.
  const person = call.company.people.find((one) => one.token && one.token === token)
  if (person) return handler({ ...call, person })
  return token
    ? refuse('You are signed in on another device.', 401, { redirectToLogin: true })
    : refuse('Please sign in.', 401)
}

/**
 * A company that the application can be tried and tested against. It answers calls and serves pages at its own
 * addresses, and hands every other request on.
 */
export function createDevelopmentServer(company = createCompany()) {
  const control = createControl(AREAS.flatMap(Object.keys))
  const findRoute = createRouter([
    ...AREAS,
    articles,
    feedback,
    files,
    documentFiles,
    salesKitPages,
    uploadedFiles,
    modulePages,
    rosterPages,
    geocoding,
    miniApps,
    paymentPages,
    developmentPages(control),
  ])

  // Refusals may be returned or thrown: a Reply that a helper throws deep inside a handler, as
  // actingFor() does, becomes the answer. Other errors are logged and turn into a 500.
  async function replyTo({ route, handler, params }: Match, isCall: boolean, call: Omit<OpenCall, 'params'>) {
    try {
      // Pages skip this, so the development page still opens when calls are held or refused.
      const fate = isCall ? await control.decide(route) : undefined
      if (fate === 'disconnect' || fate instanceof Reply) return fate
      const reply = replyOf(handler, { ...call, params })
      if (!isCall) return reply
      // Tells apart the same route asked with other params, another query or another token; the
      // body has no part in it.
      const question = [route, JSON.stringify(params), call.query, call.headers.authorization].join(' ')
      const told = control.tell(question, reply)
      // The handler has run by now, so its changes stay although the caller gets no answer.
      return fate === 'loseReply' ? 'disconnect' : told
    } catch (error) {
      if (error instanceof Reply) return error
      console.error(`${route} failed:`, error)
      return refuse('The development server failed. Its log says why.', 500)
    }
  }

  async function answer(request: IncomingMessage, url: URL) {
    const { method = 'GET', headers } = request
    const rawBody = await readText(request)
    const body = readFields(rawBody, headers['content-type'])
    // Callers with nothing to say may leave the braces of a query in the path.
    const path = url.pathname.replace('%7B%7BqueryString%7D%7D', '').replace(/^\/(api\/)?|\/$/g, '')
    // Looks at the address, since path no longer tells: "/api/leave/3/" has become "leave/3".
    const isCall = url.pathname.startsWith('/api/')
    // Comes before the checks, so calls that are refused below are recorded as well.
    if (isCall) control.arrived({ method, path, query: url.searchParams, headers, body })
    const wrong = isCall && wrongHeader(headers)
    if (wrong) return refuse(`Calls of the application have another header "${wrong}".`, 400, {}, 400)

    const match = findRoute(method, path)
    if (!match) return refuse(`The development server has no ${method} ${path}`, 404)
    const reply = await replyTo(match, isCall, { company, query: url.searchParams, body, rawBody, headers })
    return reply === 'disconnect' ? reply : withReason(reply, match.route)
  }

  function handle(request: IncomingMessage, response: ServerResponse, next: () => void) {
    const origin = `http://${request.headers.host ?? 'localhost'}`
    // A caller may write anything there, such as a port that there can't be.
    if (!URL.canParse(origin + request.url)) {
      response.writeHead(400).end()
      return
    }
    // Throws on an address that can't be parsed, and the catch() below would not see it, hence the
    // test above.
    const url = new URL(origin + request.url)
    // Must come before the body is read, because whoever gets the request next may need it.
    // "/apis" is passed on, "/api" isn't.
    if (!/^\/(api|pages|development)(\/|$)/.test(url.pathname)) return next()
    if (url.pathname === '/development/messages') {
      return company.push.listen(url.searchParams.get('token') ?? '', origin, response)
    }
    answer(request, url)
      .then((reply) => {
        // The header promises two bytes and one is sent, so the caller can't take the answer for a
        // complete one.
        if (reply === 'disconnect') {
          // A browser repeats a call by itself when the connection ends before the first byte of an answer.
          response.writeHead(200, { 'Content-Length': 2 }).write('{', () => response.destroy())
          return
        }
        const { body, headers, httpStatus } = url.pathname.startsWith('/api/v1/services/') ? inList(reply) : reply
        response.writeHead(httpStatus, headers)
        response.end(typeof body === 'string' ? withOrigin(body, origin) : body)
      })
      // The caller left before it had sent everything, or wants what no answer can hold.
      .catch(() => response.destroy())
  }

  return Object.assign(handle, { company, control })
}
