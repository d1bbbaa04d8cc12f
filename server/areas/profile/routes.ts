import { type Call, ok, type Reply, type Routes } from '../../routes'
import { personalInfo, type RecordKind, vehicles } from './kinds'
import { add, change, recordOf, recordsOf } from './records'
import { isEditable } from './settings'

/** The records of a section come with what else the application needs to show it. */
const section = ({ person }: Call, name: string, data: unknown): Reply =>
  ok(data, { is_editable: isEditable(person.employer, name) ? 1 : 0, custom_fields: [] })

const all = (call: Call, kind: RecordKind) => recordsOf(call.company, call.person, kind).map(recordOf)

const listed = (kind: RecordKind): Routes => ({
  [`GET v1/users/${kind.path}`]: (call) => section(call, kind.section, all(call, kind)),
})

const single = (kind: RecordKind): Routes => ({
  [`GET v1/users/${kind.path}`]: (call) => section(call, kind.section, all(call, kind)[0] ?? null),
})

const added = (kind: RecordKind): Routes => ({ [`POST v1/users/${kind.path}`]: (call) => add(call, kind) })

const changed = (kind: RecordKind): Routes => ({ [`PUT v1/users/${kind.path}/:id`]: (call) => change(call, kind) })

export const profile: Routes = {
  'GET v1/profile/settings': ({ person }) => ok(person.employer.profile.settings),

  ...single(personalInfo),
  ...changed(personalInfo),

  ...listed(vehicles),
  ...added(vehicles),
  ...changed(vehicles),
}
