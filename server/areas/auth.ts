import { createPublicKey, randomUUID, verify } from 'node:crypto'

import { now } from '../clock'
import type { Company } from '../company'
import { managersActedFor } from '../onBehalf'
import type { Person } from '../people'
import { anyone, ok, refuse, type Reply, type Routes, text } from '../routes'
import { isClockedIn } from './timeTracking/sessions'

const TOO_OLD = 5 * 60

/** What the stand-ins for outside accounts hand over in place of an identity token. */
export const identityToken = (person: Person) => `development-identity-${person.microsoftId}`

/** What each outside service hands over when it knows somebody. */
const PROOFS = new Map([
  ['google_auth', ['token']],
  ['microsoft_auth', ['token', 'access_token']],
])

/** People may sign in by any of their names. Which one the application sends depends on how they signed in before. */
const whoIs = ({ people }: Company, name: string): Person | undefined =>
  people.find(({ username, email, microsoftId }) => [username, email, microsoftId].includes(name.trim().toLowerCase()))

function signIn(company: Company, person: Person, more?: object): Reply {
  person.token = randomUUID()
  const managers = managersActedFor(company, person)
  return ok(person.token, {
    user: person.name,
    preferred_name: person.preferredName,
    is_manager: company.people.some(({ manager }) => manager === person),
    is_pa: managers.some(({ isAssistant }) => isAssistant),
    isOOO: managers.some(({ isDelegate }) => isDelegate),
    is_clocked_in: isClockedIn(company, person),
    custom_design_version: person.employer.branding?.version ?? null,
    employment_info_id: person.employmentId,
    ...more,
  })
}

/** Keys are the base64 text of the DER form that phones hand out. */
export function readPublicKey(key: string) {
  try {
    return createPublicKey({ key: Buffer.from(key, 'base64'), format: 'der', type: 'spki' })
  } catch {
    return undefined
  }
}

function isSigned(body: string, signature: string, publicKey = ''): boolean {
  const key = readPublicKey(publicKey)
  return !!key && verify('RSA-SHA256', Buffer.from(body), key, Buffer.from(signature, 'base64'))
}

function passwordFault(body: Record<string, unknown>): string | undefined {
  const password = text(body.password)
  if (password !== text(body.password_confirmation)) return 'The two passwords differ.'
  if (password.length < 8) return 'The password must have at least 8 characters.'
  if (![/[A-Z]/, /[a-z]/, /[0-9]/, /[#?!@$%^&*_-]/].every((kind) => kind.test(password))) {
    return 'The password must mix upper and lower case letters, numbers and symbols.'
  }
}

function setPassword(person: Person, password: string): Reply {
  person.password = password
  person.passwordExpired = false
  person.invitation = undefined
  person.token = randomUUID()
  return ok(person.token)
}

export const auth: Routes = {
  'POST auth/login': anyone(({ company, body }) => {
    const person = whoIs(company, text(body.username))
    if (person?.password !== text(body.password)) return refuse('Wrong username or password.', 401)
    return signIn(company, person, { is_expired_password: person.passwordExpired })
  }),
  'POST auth/login-sso': anyone(({ company, body }) => {
    const person = whoIs(company, text(body.email))
    const proofs = PROOFS.get(text(body.provider))
    if (!person || !proofs?.every((proof) => body[proof] === identityToken(person))) {
      return refuse('No Tavlo account belongs to this sign-in.', 401)
    }
    return signIn(company, person)
  }),
  'POST auth/login-biometric': anyone(({ company, body, rawBody, headers }) => {
    const person = whoIs(company, text(body.username))
    const signature = text(headers['x-header-signature'])
    const isFresh = Math.abs(now().unix() - Number(body.timestamp)) < TOO_OLD
    if (!isFresh || !person?.devices.some(({ publicKey }) => isSigned(rawBody, signature, publicKey))) {
      return refuse('Your biometrics were not recognised. Please sign in with your password.', 401)
    }
    return signIn(company, person)
  }),
  'POST auth/logout': ({ person, headers }) => {
    person.token = undefined
    person.devices = person.devices.filter(({ id }) => id !== headers['x-header-deviceid'])
    return ok()
  },
  'POST auth/password/change': ({ person, body }) => {
    if (person.password !== text(body.current_password)) return refuse('The current password is wrong.')
    const fault = passwordFault(body)
    return fault ? refuse(fault) : setPassword(person, text(body.password))
  },
  'POST auth/password/email': anyone(({ company, body }) => {
    const person = whoIs(company, text(body.username))
    return person
      ? ok(`We have sent the instructions to ${person.email.replace(/^(.).*@/, '$1•••@')}.`)
      : refuse('We know nobody with this username.')
  }),
  'POST auth/password/reset': anyone(({ company, body }) => {
    const person = whoIs(company, text(body.email))
    if (!person?.invitation || person.invitation !== text(body.token)) return refuse('This invitation has expired.')
    const fault = passwordFault(body)
    return fault ? refuse(fault) : setPassword(person, text(body.password))
  }),
}
