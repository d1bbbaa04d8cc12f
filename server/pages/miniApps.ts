import { createDecipheriv } from 'node:crypto'

import config from '../../app.config'
import { anyone, type Routes } from '../routes'
import { escape, page } from './page'

/** The user's details as a partner reads them: 16 bytes of initialisation vector, then the sealed text. */
function readPayload(payload: string): { email: string; name: string } {
  const bytes = Buffer.from(payload, 'base64')
  const key = Buffer.from(config.extra?.settings.partnerKey, 'base64url')
  const decipher = createDecipheriv('aes-256-cbc', key, bytes.subarray(0, 16))
  return JSON.parse(Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString())
}

/** Stands in for the partners' mini-apps. */
export const miniApps: Routes = {
  'GET pages/mini-apps/:id': anyone(({ params, query }) => {
    const { name, email } = readPayload(query.get('payload') ?? '')
    return page(`Mini-app ${params.id}`, `<p>Opened for ${escape(name)} (${escape(email)}).</p>`)
  }),
}
