import dayjs from 'dayjs'

import type { Read } from '../api/readers'
import { query } from '../platform/database'
import type { Person } from '../reducers/usePerson'
import type { PickedAttachment } from '../ui/attachments'
import { type ManagerDetails, nameOf } from './ManagerDetails'

/** Whose draft it is: that of the signed-in person, and of the manager for whom the request is made. */
export interface DraftOwner {
  person: Person
  manager?: ManagerDetails
}

/** Who fills the request in, and for whom, as it is written down. The number of one person may be the name of another. */
function namesOf({ person, manager }: DraftOwner) {
  const created_by = person.id === person.username ? person.username : `#${person.id}`
  return { created_by, user_id: manager ? manager.email || String(manager.employment_info_id) : created_by }
}

/** An earlier release has written down what the user had typed to sign in. */
async function renameEarlierDrafts(owner: DraftOwner): Promise<void> {
  const { created_by } = namesOf(owner)
  await query(
    `UPDATE drafts SET created_by = ?, user_id = CASE user_id WHEN created_by THEN ? ELSE user_id END
      WHERE created_by = ? COLLATE NOCASE AND created_by <> ?`,
    created_by,
    created_by,
    owner.person.username,
    created_by,
  )
}

export type DraftKind =
  'LeaveSchema' | 'TravelSchema' | 'GenericExpenseSchema' | 'MileageExpenseSchema' | 'AllowanceExpenseSchema'

/** An unfinished request with all that its form holds but the attachments, which may weigh many megabytes. */
export type Draft<Content> = Content & {
  id: number
  /** The day of the first save: "2024-03-05". */
  created_at: string
  /** The request was sent without a reply, and may have arrived. */
  may_be_sent: boolean
}

/** What a form hands over to be kept. */
export interface Written<Content> {
  id: number
  owner: DraftOwner
  content: Content
  attachments?: PickedAttachment[]
}

interface Row {
  id: number
  created_at: string
  content: string
  may_be_sent: number
}

/** What is noted of an open form whose user leaves the application. */
export interface CopyNotes {
  /** Something was entered that isn't kept anywhere else. */
  is_changed: boolean
  /** The user has left to take or choose a picture for it. */
  awaits_picture: boolean
}

/** Later ones are higher. The random digits tell apart what is kept in the same second, be it in two tabs. */
export const newDraftId = () => Math.floor((dayjs().unix() + Math.random()) * 100_000)

/** What is saved again keeps its day and its owner. */
export const REPLACE =
  'ON CONFLICT (kind, id) DO UPDATE SET content = excluded.content, attachments = excluded.attachments'

export const ADD_FILE = "UPDATE drafts SET attachments = json_insert(attachments, '$[#]', json(?))"

/**
 * When the user leaves the application, each open form is copied, in case the phone ends it. Such a copy has the number of
 * its draft, and this before its kind, so that no list shows it.
 */
export const COPY_OF = 'copy of '

/** The row that says of a draft that its request was sent and not refused. */
const IS_MARK = "kind = 'sent' AND id = ?"

/**
 * The drafts of one kind of request, kept on the device. An earlier release may have written them: `read` makes of their
 * content what the form counts on. Every call fails with the database's error.
 */
export function draftStore<Content extends object>(kind: DraftKind, read: Read<Content> = Object) {
  const copyKind = COPY_OF + kind

  async function write(rowKind: string, written: Written<Content>, notes?: object): Promise<void> {
    const { id, owner, content, attachments = [] } = written
    const { created_by, user_id } = namesOf(owner)
    await query(
      `INSERT INTO drafts VALUES (?, ?, ?, ?, ?, ?, ?) ${REPLACE}`,
      rowKind,
      id,
      created_by,
      user_id,
      dayjs().format('YYYY-MM-DD'),
      JSON.stringify({ ...content, ...notes }),
      JSON.stringify(attachments),
    )
  }

  async function dropCopy(id: number): Promise<void> {
    await query('DELETE FROM drafts WHERE kind = ? AND id = ?', copyKind, id)
  }

  return {
    async list(owner: DraftOwner): Promise<Draft<Content>[]> {
      await renameEarlierDrafts(owner)
      const { created_by, user_id } = namesOf(owner)
      const rows = await query<Row>(
        `SELECT id, created_at, content, id IN (SELECT id FROM drafts WHERE kind = 'sent') AS may_be_sent FROM drafts
          WHERE kind = ? AND created_by = ? AND user_id = ? COLLATE NOCASE ORDER BY id`,
        kind,
        created_by,
        user_id,
      )
      return rows.map(({ content, ...row }) => ({
        ...read(JSON.parse(content)),
        ...row,
        may_be_sent: row.may_be_sent === 1,
      }))
    },

    async mayBeSent(id: number): Promise<boolean> {
      return (await query(`SELECT id FROM drafts WHERE ${IS_MARK}`, id)).length > 0
    },

    async attachmentsOf(id: number): Promise<PickedAttachment[]> {
      const statement = 'SELECT attachments FROM drafts WHERE kind = ? AND id = ?'
      const [draft] = await query<{ attachments: string }>(statement, kind, id)
      const files: PickedAttachment[] = JSON.parse(draft?.attachments ?? '[]')
      // Where a file lay when it was picked, nothing may lie any more.
      return files.map((file) => ({ ...file, uri: '' }))
    },

    /** Takes the place of the draft that it comes from, also where that has been deleted meanwhile. */
    async save(written: Written<Content>): Promise<void> {
      await write(kind, written)
      await dropCopy(written.id)
    },

    async attach(id: number, file: PickedAttachment): Promise<void> {
      await query(`${ADD_FILE} WHERE kind = ? AND id = ?`, JSON.stringify(file), kind, id)
    },

    saveCopy: (written: Written<Content>, notes: CopyNotes): Promise<void> =>
      write(copyKind, written, { ...notes, on_behalf_of: nameOf(written.owner.manager) }),

    dropCopy,

    /** Notes whether the request may have been sent. */
    async mark(id: number, may_be_sent: boolean): Promise<void> {
      await query(
        may_be_sent
          ? "INSERT OR IGNORE INTO drafts VALUES ('sent', ?, '', '', '', '{}', '[]')"
          : `DELETE FROM drafts WHERE ${IS_MARK}`,
        id,
      )
    },

    /** The mark stays, for other forms of the same draft. */
    async remove(id: number): Promise<void> {
      await query('DELETE FROM drafts WHERE kind IN (?, ?) AND id = ?', kind, copyKind, id)
    },
  }
}
