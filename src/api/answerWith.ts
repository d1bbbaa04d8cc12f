interface Sent {
  /** Method and path below "/api/". */
  call: string
  headers: object
  body?: unknown
}

/** For tests: stands in for the network. Whatever is sent gets the same answer, and is kept in the list that comes back. */
export function answerWith(answer: unknown, status = 200, onArrival = () => {}): Sent[] {
  const sent: Sent[] = []
  globalThis.fetch = async (address, { method, headers, body } = {}) => {
    const [, path] = String(address).split('/api/')
    sent.push({ call: `${method} ${path}`, headers: Object(headers), body: body && JSON.parse(String(body)) })
    onArrival()
    return { ok: status < 300, status, json: async () => answer } as Response
  }
  return sent
}
