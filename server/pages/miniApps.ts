import { createDecipheriv } from 'node:crypto'

import { anyone, type Routes } from '../routes'
import { escape, page } from './page'

/** The partners hold the key that a development build seals with. */
const KEY = Buffer.from('development-key-of-32-characters')

/** The user's details as a partner reads them: 16 bytes of initialisation vector, then the sealed text. */
function readPayload(payload: string): { email: string; name: string } {
  const bytes = Buffer.from(payload, 'base64')
  const decipher = createDecipheriv('aes-256-cbc', KEY, bytes.subarray(0, 16))
  return JSON.parse(Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString())
}

/** Stands in for the partners' mini-apps. */
export const miniApps: Routes = {
  'GET pages/mini-apps/:id': anyone(({ params, query }) => {
    const { name, email } = readPayload(query.get('payload') ?? '')
    return page(`Mini-app ${params.id}`, `<p>Opened for ${escape(name)} (${escape(email)}).</p>`)
  }),
}
