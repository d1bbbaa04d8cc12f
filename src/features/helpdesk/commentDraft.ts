import { isText } from '../../api/apiResponse'
import type { PickedAttachment } from '../../ui/attachments'
import type { CaseThreadEntry } from './Case'

/** A comment that is being written. */
export interface CommentDraft {
  message: string
  attachments: PickedAttachment[]
}

export const noComment: CommentDraft = { message: '', attachments: [] }

export const isEmpty = ({ message, attachments }: CommentDraft): boolean => !isText(message) && attachments.length === 0

/** What the user has written since a comment was sent. */
export const without = (draft: CommentDraft, sent: CommentDraft): CommentDraft => ({
  message: draft.message.startsWith(sent.message) ? draft.message.slice(sent.message.length) : draft.message,
  attachments: draft.attachments.filter((attachment) => !sent.attachments.includes(attachment)),
})

/** Whether a comment says just this. */
export const saysTheSame = ({ message, attachments }: CaseThreadEntry, sent: CommentDraft): boolean =>
  message.trim() === sent.message.trim() && attachments.length === sent.attachments.length
