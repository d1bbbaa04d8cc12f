/*
 * Ties the profile's addresses to the code that answers them. Small builders make the routes for
 * reading, adding and changing a kind of record, and the table at the end spreads them together
 * with a few written by hand. Most reading goes through `section`, saving through `saveRecord`.
 */
import { type Call, ok, refuse, type Reply, type Routes } from '../../routes'
import { bankAccounts, previousIncome, statutoryInfo } from './compensation'
import { addresses, emergencyContacts, personalContacts, workContacts } from './contacts'
import { customFieldRecords, keepCustomFields, otherAnswers, otherFieldRecords, readCustomFields } from './customFields'
import { identifications, personalInfo, vehicles } from './details'
import { employmentRecord, payRecords } from './employment'
import { beneficiaries, dependents, spouses } from './family'
import type { RecordKind } from './RecordKind'
import { listRecords, SAVED, saveRecord } from './records'
import { isEditable, type SectionName } from './settings'

/** Whether the user may change a section. */
const lock = ({ person }: Call, name: SectionName) => ({ is_editable: isEditable(person.employer, name) ? 1 : 0 })

/** What a section shows comes with what the company asks beyond it, and with whether it can be changed. */
const section = (call: Call, name: SectionName, data: unknown): Reply =>
  ok(data, { ...lock(call, name), custom_fields: customFieldRecords(call, name) })

const read = (kind: RecordKind): Routes => ({
  [`GET v1/users/${kind.path}`]: (call) => {
    const records = listRecords(call, kind)
    // Kinds with a `none` text answer an empty list with status 400. The lock is sent along, so
    // the client still learns whether a first record may be added.
    if (kind.none && records.length === 0) return refuse(kind.none, 400, lock(call, kind.section))
    // A single kind gives the record itself, or null if there is none; the others give a list,
    // even an empty one.
    return section(call, kind.section, kind.isSingle ? (records[0] ?? null) : records)
  },
})
const add = (kind: RecordKind): Routes => ({ [`POST v1/users/${kind.path}`]: (call) => saveRecord(call, kind) })
/**
 * `saveRecord` serves both adding and changing, and tells them apart by the `:id` that only this
 * path has.
 */
const change = (kind: RecordKind): Routes => ({ [`PUT v1/users/${kind.path}/:id`]: (call) => saveRecord(call, kind) })
const readAndWrite = (kind: RecordKind): Routes => ({ ...read(kind), ...add(kind), ...change(kind) })

/** Without any there is a text in place of the list. */
function listOrText(call: Call, kind: RecordKind, none: string) {
  // Personal contacts and addresses share one reply, so an empty list can't turn the whole of it
  // into a refusal as `none` does in `read`.
  const records = listRecords(call, kind)
  return records.length > 0 ? records : none
}

/**
 * Personal details and work contacts have no route for adding, so their records must exist before
 * anybody can change them. Contacts and addresses are added and changed separately but read
 * together. Employment and pay can just be read, and their replies leave out `is_editable`.
 */
export const profile: Routes = {
  'GET v1/profile/settings': ({ person }) => ok(person.employer.profile.settings),

  ...read(personalInfo),
  ...change(personalInfo),
  'GET v1/users/employment-info': (call) =>
    ok([employmentRecord(call.person)], { custom_fields: customFieldRecords(call, 'employment_info') }),
  ...readAndWrite(identifications),
  ...readAndWrite(vehicles),

  'GET v1/company/custom-fields': (call) => ok(otherFieldRecords(call)),
  'GET v1/users/custom-fields': (call) => ok(otherAnswers(call)),
  'PUT v1/users/custom-fields': (call) => {
    // No lock is checked here: the company's own fields can be answered even where the section's
    // records can't be changed. Reading comes first, so that a refused answer stops the request
    // before anything is kept.
    const changes = readCustomFields(call)
    if (changes.length === 0) return refuse('There is nothing to save.')
    keepCustomFields(call, changes)
    return ok(SAVED)
  },

  ...read(workContacts),
  ...change(workContacts),
  'GET v1/users/user-personal-contacts': (call) =>
    section(call, 'personal_contact', {
      contacts: listOrText(call, personalContacts, 'No personal contacts yet.'),
      addresses: listOrText(call, addresses, 'No personal addresses yet.'),
    }),
  ...add(personalContacts),
  ...change(personalContacts),
  ...add(addresses),
  ...change(addresses),
  ...readAndWrite(emergencyContacts),

  'GET v1/users/company-user-compensation-info': (call) =>
    ok(payRecords(call.person), { custom_fields: customFieldRecords(call, 'my_compensation') }),
  ...readAndWrite(bankAccounts),
  ...readAndWrite(statutoryInfo),
  ...readAndWrite(previousIncome),

  ...readAndWrite(spouses),
  ...readAndWrite(dependents),
  ...readAndWrite(beneficiaries),
}
