import dayjs from 'dayjs'

import { flag, type Read } from '../api/readers'
import { query } from '../platform/database'
import { isSameUser } from '../platform/isSameUser'
import type { PickedAttachment } from '../ui/attachments'
import type { ManagerDetails } from './ManagerDetails'

/** Whose draft it is: that of the signed-in user, and of the person for whom the request is made. */
export interface DraftOwner {
  created_by: string
  user_id: string
}

export const draftOwner = (username: string, manager?: ManagerDetails): DraftOwner => ({
  created_by: username,
  user_id: manager ? manager.email || String(manager.employment_info_id) : username,
})

export type DraftKind =
  'LeaveSchema' | 'TravelSchema' | 'GenericExpenseSchema' | 'MileageExpenseSchema' | 'AllowanceExpenseSchema'

/** An unfinished request with all that its form holds but the attachments, which may weigh many megabytes. */
export type Draft<Content> = Content &
  DraftOwner & {
    /** Seconds since the epoch at the first save. */
    id: number
    /** The day of the first save: "2024-03-05". */
    created_at: string
    /** The request was sent without a reply, and may have arrived. */
    may_be_sent: boolean
  }

interface Row extends DraftOwner {
  id: number
  created_at: string
  content: string
}

let newest = 0

/** Forms that are kept at the same moment each get a number. */
const nextId = () => (newest = Math.max(dayjs().unix(), newest + 1))

/** What is saved again keeps its day and its owner. */
const REPLACE = 'ON CONFLICT (kind, id) DO UPDATE SET content = excluded.content, attachments = excluded.attachments'

/**
 * The drafts of one kind of request, kept on the device. An earlier release may have written them: `read` makes of their
 * content what the form counts on. Every call fails with the database's error.
 */
export function draftStore<Content extends object>(kind: DraftKind, read: Read<Content> = Object) {
  /** One column of a draft, since the other may be large; nothing where the draft is gone. */
  async function find(column: 'content' | 'attachments', id: number): Promise<string | undefined> {
    const statement = `SELECT ${column} AS found FROM drafts WHERE kind = ? AND id = ?`
    const [draft] = await query<{ found: string }>(statement, kind, id)
    return draft?.found
  }

  return {
    async list({ created_by, user_id }: DraftOwner): Promise<Draft<Content>[]> {
      const rows = await query<Row>(
        'SELECT id, created_by, user_id, created_at, content FROM drafts WHERE kind = ? ORDER BY id',
        kind,
      )
      return rows
        .filter((row) => isSameUser(row.created_by, created_by) && isSameUser(row.user_id, user_id))
        .map(({ content, ...row }) => {
          const written = JSON.parse(content)
          return { ...read(written), ...row, may_be_sent: flag(written.may_be_sent) }
        })
    },

    /** Also what is gone may have been sent, from another form. */
    async mayBeSent(id: number): Promise<boolean> {
      const content = await find('content', id)
      return !content || flag(JSON.parse(content).may_be_sent)
    },

    async attachmentsOf(id: number): Promise<PickedAttachment[]> {
      const files: PickedAttachment[] = JSON.parse((await find('attachments', id)) ?? '[]')
      // Where a file lay when it was picked, nothing may lie any more.
      return files.map((file) => ({ ...file, uri: '' }))
    },

    /** Takes the place of the draft that it comes from, also where that has been deleted meanwhile. Yields its number. */
    async save(
      owner: DraftOwner,
      id: number | undefined,
      content: Content,
      attachments: PickedAttachment[] = [],
      may_be_sent = false,
    ): Promise<number> {
      const savedAs = id ?? nextId()
      await query(
        `INSERT INTO drafts VALUES (?, ?, ?, ?, ?, ?, ?) ${id === undefined ? '' : REPLACE}`,
        kind,
        savedAs,
        owner.created_by,
        owner.user_id,
        dayjs().format('YYYY-MM-DD'),
        JSON.stringify({ ...content, may_be_sent }),
        JSON.stringify(attachments),
      )
      return savedAs
    },

    /** Notes whether the request may have been sent; what was saved stays. */
    async mark(id: number, may_be_sent: boolean): Promise<void> {
      const statement =
        "UPDATE drafts SET content = json_set(content, '$.may_be_sent', json(?)) WHERE kind = ? AND id = ?"
      await query(statement, String(may_be_sent), kind, id)
    },

    async remove(id: number): Promise<void> {
      await query('DELETE FROM drafts WHERE kind = ? AND id = ?', kind, id)
    },
  }
}
