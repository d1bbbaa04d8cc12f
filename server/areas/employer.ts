/*
 * Answers three reads about a person's employer: its modules, its branding and a contact card for
 * a QR code. Without branding the spread adds nothing, and the reply is just is_enabled: false.
 */
import { ok, type Routes } from '../routes'

export const employer: Routes = {
  'GET v1/company/module-lists': ({ person }) => ok(person.employer.modules),
  'GET v1/company/custom-design': ({ person }) =>
    ok({ ...person.employer.branding, is_enabled: !!person.employer.branding }),

  /** JSON text inside the JSON reply. */
  'GET v1/company/profile-qr': ({ person }) =>
    ok(
      JSON.stringify(
        [
          'BEGIN:VCARD',
          'VERSION:3.0',
          `FN:${person.name}`,
          `ORG:${person.employer.name}`,
          `TITLE:${person.title}`,
          `EMAIL:${person.email}`,
          'END:VCARD',
        ].join('\n'),
      ),
    ),
}
