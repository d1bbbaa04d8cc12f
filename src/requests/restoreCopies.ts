import { query } from '../platform/database'
import type { PickedAttachment } from '../ui/attachments'
import { ADD_FILE, COPY_OF, REPLACE } from './draftStore'

const IS_COPY = `kind LIKE '${COPY_OF}%'`

/**
 * When the phone has ended the application, the copies of the forms that were open then become drafts. The picture that
 * one of them was waiting for comes with it. Yields for whom they are: a manager's name, or nobody's.
 */
export async function restoreCopies(picture?: PickedAttachment): Promise<string[]> {
  if (picture) {
    await query(`${ADD_FILE} WHERE ${IS_COPY} AND json_extract(content, '$.awaits_picture')`, JSON.stringify(picture))
  } else {
    // Nothing has come of those that held no more than the wish for a picture.
    await query(`DELETE FROM drafts WHERE ${IS_COPY} AND NOT json_extract(content, '$.is_changed')`)
  }
  await query(
    `INSERT INTO drafts SELECT substr(kind, ${COPY_OF.length + 1}), id, created_by, user_id, created_at, content, attachments
      FROM drafts WHERE ${IS_COPY} ${REPLACE}`,
  )
  const copies = await query<{ on_behalf_of: string }>(
    `DELETE FROM drafts WHERE ${IS_COPY} RETURNING json_extract(content, '$.on_behalf_of') AS on_behalf_of`,
  )
  return copies.map(({ on_behalf_of }) => on_behalf_of)
}
