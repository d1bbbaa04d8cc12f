import type { PickedAttachment } from './attachments'

type Take = (file: PickedAttachment) => Promise<void>

let taker: { form?: string; take: Take } | undefined

/** Says what is done with a file that the user is choosing while the lock closes its form. */
export function takeLateFile(form: string | undefined, take: Take): void {
  taker = { form, take }
}

/** Gives it to whoever keeps the form that had asked for it. Nobody does while the form is open. */
export async function giveLateFile(form: string | undefined, file: PickedAttachment): Promise<void> {
  if (taker?.form === form) await taker?.take(file)
}
