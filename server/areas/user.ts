/*
 * Answers requests about a person's invitation, devices, direct reports and email settings.
 * Changes are written straight onto the person objects of the company, so later requests see them
 * at once. The invitation route is wrapped in anyone and works from the code in its path, while
 * the others start from the person who calls.
 */
import { actingFor } from '../onBehalf'
import { deviceOf } from '../people'
import { anyone, ok, refuse, type Routes, text } from '../routes'
import { readPublicKey } from './auth'

const EMAILS = [
  { id: 1, display_name: 'Own requests', description: 'When your requests are approved or rejected' },
  { id: 2, display_name: 'Manager reminders', description: 'When requests wait for your decision' },
  { id: 3, display_name: 'Team updates', description: 'A summary of who is away, every Monday' },
]

export const user: Routes = {
  'GET v1/users/validate/:code': anyone(({ company, params }) => {
    // People without an invitation are passed over before the codes are compared.
    const person = company.people.find(({ invitation }) => invitation && invitation === params.code)
    return person
      ? ok({ email: person.email, token: person.invitation })
      : refuse('This invitation code is wrong, or was used already.')
  }),

  'POST v1/users/user-devices': ({ company, person, body }) => {
    const id = text(body.device_id)
    // A device belongs to one person at a time: whoever registers it takes it from everybody else.
    for (const other of company.people) {
      if (other !== person) other.devices = other.devices.filter((device) => device.id !== id)
    }
    Object.assign(deviceOf(person, id), { model: text(body.device_type), pushToken: text(body.token) })
    return ok()
  },
  'POST v1/users/user-devices/update-public-key': ({ person, body, headers }) => {
    const publicKey = text(body.public_key)
    // The key is checked before the device is touched, so a refused key leaves the earlier one in
    // place.
    if (!readPublicKey(publicKey)) return refuse('This device sent a key that cannot be used.')
    deviceOf(person, text(headers['x-header-deviceid'])).publicKey = publicKey
    return ok()
  },
  'DELETE v1/users/user-devices/remove-public-key': ({ person, headers }) => {
    deviceOf(person, text(headers['x-header-deviceid'])).publicKey = undefined
    return ok()
  },

  'GET v1/users/direct-reports': (call) => {
    const manager = actingFor(call)
    // This goes one level down: people who report to these reports are left out.
    const reports = call.company.people.filter((person) => person.manager === manager)
    return ok(
      reports.map((person) => ({
        user: { id: person.id, name: person.name, profile_picture: person.picture ?? null },
        employee_number: person.employeeNumber,
        functional_title: person.title,
      })),
    )
  },

  'GET v1/users/notification/email/settings': ({ person }) =>
    ok(
      EMAILS.map((email) => ({ ...email, is_enabled: person.unwantedEmails.includes(email.id) ? 0 : 1 })),
      { disclaimer_message: 'Messages about your account and your salary are always sent.' },
    ),
  'PUT v1/users/notification/email/settings': ({ person, body }) => {
    const changes = Array.isArray(body.data) ? body.data : []
    // Every change is checked before the first is applied, so one unknown id refuses them all and
    // nothing is half done. Without a list there is nothing to change, and the reply is still ok.
    if (!changes.every((change) => EMAILS.some(({ id }) => id === change?.id))) return refuse('No such setting.')
    for (const { id, is_enabled } of changes) {
      // The id is taken out first and put back if the setting is off, so switching off twice
      // doesn't store it twice. What is stored is the unwanted ones, so a new person with an empty
      // list gets every kind.
      person.unwantedEmails = person.unwantedEmails.filter((unwanted) => unwanted !== id)
      if (!is_enabled) person.unwantedEmails.push(id)
    }
    return ok()
  },
}
