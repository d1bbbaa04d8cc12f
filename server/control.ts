import type { IncomingHttpHeaders } from 'node:http'

import { refuse, Reply } from './routes'

/** A call that arrived. */
export interface Arrival {
  method: string
  /** Below "/api/". */
  path: string
  query: URLSearchParams
  headers: IncomingHttpHeaders
  body: Record<string, unknown>
}

/** How a call ends that isn't simply answered. */
type Fate = Reply | 'disconnect' | 'loseReply' | undefined

const KEPT = 200

/**
 * Lets a test, or a person on the development page, see what the application sent and decide how the next call of a
 * route ends. Routes are named as their area names them, such as "GET v1/news/get-news".
 */
export function createControl(routes: string[]) {
  /** The answers before the last change. */
  const told = new Map<string, Reply>()
  let changedAt = 0
  const plans: { route: string; fate: () => Fate | Promise<Fate> }[] = []

  function plan(route: string, fate: () => Fate | Promise<Fate>) {
    if (!routes.includes(route)) throw new Error(`The development server has no route ${route}`)
    plans.push({ route, fate })
  }

  return {
    routes,
    /** What arrived, the latest last. */
    calls: [] as Arrival[],
    /** Milliseconds by which every answer comes late. */
    delay: 0,
    /** Milliseconds for which the server goes on telling what it told before a change. */
    lag: 0,
    /** A list without entries is refused. */
    refusesEmptyLists: false,

    refuse(route: string, message: string, status?: number, httpStatus?: number) {
      plan(route, () => refuse(message, status, {}, httpStatus))
    },

    /** A gateway refuses the call, and speaks no JSON. */
    refuseAtGateway(route: string, httpStatus: number) {
      plan(route, () => new Reply('<h1>Refused</h1>', { 'Content-Type': 'text/html' }, httpStatus))
    },

    /** The call, once it has arrived, waits for its release: for ever, if that never comes. */
    hold(route: string) {
      let arrive = () => {}
      let release = () => {}
      const arrived = new Promise<void>((resolve) => (arrive = resolve))
      const released = new Promise<undefined>((resolve) => (release = () => resolve(undefined)))
      plan(route, () => {
        arrive()
        return released
      })
      return { arrived, release }
    },

    /** The connection breaks before an answer comes. */
    disconnect(route: string) {
      plan(route, () => 'disconnect')
    },

    /** The server does what it is asked, but the connection breaks before the application hears of it. */
    loseReply(route: string) {
      plan(route, () => 'loseReply')
    },

    /** The server tells what arrived, then asks what is to become of it. */
    arrived(call: Arrival) {
      this.calls.push(call)
      if (this.calls.length > KEPT) this.calls.shift()
    },

    async decide(route: string): Promise<Fate> {
      const index = plans.findIndex((one) => one.route === route)
      const [planned] = index < 0 ? [] : plans.splice(index, 1)
      await new Promise((resolve) => setTimeout(resolve, this.delay))
      return planned?.fate()
    },

    /** The answer to a question as `lag` and `refusesEmptyLists` have it, where the server would reply this. */
    tell(question: string, reply: Reply): Reply {
      const isEmpty = /"data":(\{"\w+":)?\[\]/.test(String(reply.body))
      const answer = isEmpty && this.refusesEmptyLists ? refuse('No record found.', 404) : reply
      if (!question.startsWith('GET ')) {
        changedAt = Date.now()
        return answer
      }
      const before = Date.now() - changedAt < this.lag ? told.get(question) : undefined
      told.set(question, before ?? answer)
      return before ?? answer
    },
  }
}

export type Control = ReturnType<typeof createControl>
