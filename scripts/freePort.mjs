import { once } from 'node:events'
import { createServer } from 'node:net'

/** The port that PORT names, else the usual one. Ends the process with a plain word when it can't be had. */
export async function freePort(usual) {
  const wanted = process.env.PORT || usual
  const probe = createServer()
  try {
    await once(probe.listen(Number(wanted)), 'listening')
  } catch ({ code, message }) {
    const reason = code === 'EADDRINUSE' ? 'something runs there, perhaps an earlier start.' : message
    console.error(`Port ${wanted} can't be used: ${reason}\nPORT=… before the command chooses another one.`)
    process.exit(1)
  }
  await new Promise((resolve) => probe.close(resolve))
  return Number(wanted)
}
