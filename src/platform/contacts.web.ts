import type { NewContact } from './contacts'
import { saveFile } from './files.web'

const escape = (text: string) => text.replace(/[\\,;]/g, '\\$&').replace(/\s+/g, ' ')

/** A browser has no contacts: it saves a card that they can be added from. */
export async function saveToContacts({ name, phone, email, picture }: NewContact): Promise<boolean> {
  const card = [
    'BEGIN:VCARD',
    'VERSION:3.0',
    `N:;${escape(name)};;;`,
    `FN:${escape(name)}`,
    phone && `TEL;TYPE=CELL:${escape(phone)}`,
    email && `EMAIL;TYPE=WORK:${escape(email)}`,
    picture && `PHOTO;VALUE=URI:${encodeURI(picture)}`,
    'END:VCARD',
  ]
  saveFile(new Blob([card.filter(Boolean).join('\r\n')], { type: 'text/vcard' }), `${name}.vcf`)
  return true
}
