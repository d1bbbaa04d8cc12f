import { Platform } from 'react-native'

import { isUnsent, isUnsure, type Reply } from '../api/reply'
import { showAlert } from '../platform/alert'
import { firebaseLogEvent } from '../platform/analytics'
import { isSignedIn } from '../platform/navigation'
import { t } from '../texts/translator'

/**
 * Milliseconds after which a dialog or sheet has faded and given the focus back. Nothing else may open over the screen
 * before: an iPhone, which takes longer, would never show it.
 */
export const CLOSING_TIME = Platform.OS === 'ios' ? 500 : 300

interface Question {
  description: string
  note?: string
  cancelText: string
  confirmText: string
}

interface RemarksQuestion extends Question {
  heading: string
  placeholder: string
  /** Shown instead of an answer when the remarks are blank; without it they may be. */
  required?: string
  /** What was typed before, and where it is kept as the user types on, whatever the answer. */
  kept?: { remarks: string; keep: (remarks: string) => void }
}

export type Dialog =
  | (Question & { kind: 'question'; answer: (confirmed: boolean) => void })
  | (RemarksQuestion & { kind: 'remarks'; answer: (remarks: string | null) => void })

type Show = (dialog: Dialog) => void
let show: Show | undefined

/** The host above all screens takes the dialogs from here. */
export function hostDialogs(host: Show): () => void {
  show = host
  return () => {
    show = undefined
  }
}

type Labels = Partial<Omit<Question, 'description'>>

function ask(description: string, labels?: Labels): Promise<boolean> {
  const question = { description, cancelText: t('common.cancel'), confirmText: t('common.yes'), ...labels }
  return new Promise((answer) => show?.({ kind: 'question', ...question, answer }))
}

/**
 * Asks before something is sent, saved or started: "Cancel" or "Yes", or other labels. Resolves when the dialog has
 * gone.
 */
export async function confirm(description: string, labels?: Labels): Promise<boolean> {
  const isSure = await ask(description, labels)
  // Every screen logs this name, though it speaks of only one of them.
  if (!isSure) firebaseLogEvent('click_cancel_sign_off_documents')
  return isSure
}

/** Asks before something is given up: "No" or "Yes". */
export function warn(description: string, note?: string): Promise<boolean> {
  return ask(description, { note, cancelText: t('common.no') })
}

/** Asks for remarks; null when the user thinks better of it. */
export function askRemarks(question: Omit<RemarksQuestion, 'cancelText'>): Promise<string | null> {
  return new Promise((answer) => show?.({ kind: 'remarks', cancelText: t('common.cancel'), ...question, answer }))
}

/** Lets a line break between the names of missing fields: a blank without a width follows their commas. */
const breakable = (text: string) => text.replace(/,(?=[^\s\d])/g, ',\u200b')

/** Tells the user something; resolves when it is acknowledged. Anything but text becomes a plain excuse. */
export async function notify(title: string, message?: unknown): Promise<void> {
  const text = typeof message === 'string' || message === undefined ? message : t('common.please_retry')
  await showAlert(breakable(title), breakable(text ?? ''), t('common.ok'))
}

/**
 * Asks before something is sent again that may have arrived. What waits behind it has to hear the answer, so no other scene
 * closes the question.
 */
export async function mayRepeat(title = ''): Promise<boolean> {
  const isSure =
    (await showAlert(title, t('common.send_again'), t('common.cancel'), t('common.yes'))) === t('common.yes')
  if (!isSure || isSignedIn()) return isSure
  // At the lock anybody could answer.
  await notify(title, t('common.sign_in_first'))
  return false
}

/**
 * Title and text that say why something failed. Without a reply, or when the server failed, it may have been done all the
 * same: `doubt`.
 */
export function failureWords(reply: Reply, title: string, doubt?: string): [title: string, text: string] {
  if (!reply.body && !isUnsent(reply)) return [t('common.no_reply'), doubt ?? reply.message]
  return doubt && isUnsure(reply) ? [reply.message, doubt] : [title, reply.message]
}

/** Tells the user so, unless they have kept it from being sent themselves. */
export async function notifyFailure(reply: Reply, title = t('common.oops'), doubt?: string): Promise<void> {
  if (reply.message || !isUnsent(reply)) await notify(...failureWords(reply, title, doubt))
}
