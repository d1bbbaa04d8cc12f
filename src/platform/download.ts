import { contentOf } from './contentOf'
import { inTime } from './inTime'
import { withoutQuery } from './withoutQuery'

/** What stands behind an address. Raises when it can't be had as a whole. */
export const download = (address: string): Promise<Blob> =>
  inTime(async (signal, goesOn) => {
    const reply = await fetch(address, { signal })
    // Whoever reads a report of the error must not be able to fetch the file.
    if (!reply.ok) throw new Error(`${withoutQuery(address)}: ${reply.status}`)
    return contentOf(reply, goesOn)
  })

/** What stands behind an address, as base64. */
export async function downloadAsBase64(address: string): Promise<string> {
  const content = await download(address)
  return new Promise((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).replace(/^.*?,/, ''))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(content)
  })
}
