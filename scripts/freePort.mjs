import { once } from 'node:events'
import { createServer } from 'node:net'

/** The port that PORT names, else the usual one. Ends the process with a plain word when something else holds it. */
export async function freePort(usual) {
  const port = Number(process.env.PORT || usual)
  const probe = createServer()
  try {
    await once(probe.listen(port), 'listening')
  } catch (error) {
    console.error(`Port ${port} can't be used (${error.code}). Choose another one: PORT=${port + 1} npm …`)
    process.exit(1)
  }
  await new Promise((resolve) => probe.close(resolve))
  return port
}
