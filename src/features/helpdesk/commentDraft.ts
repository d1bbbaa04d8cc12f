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

/** How many comments of the user say just this. One more than before, and a comment without a reply has arrived. */
export const countOf = (sent: CommentDraft, threads: CaseThreadEntry[], author: string): number =>
  threads.filter(
    ({ user_name, message, attachments }) =>
      user_name === author && message.trim() === sent.message.trim() && attachments.length === sent.attachments.length,
  ).length
