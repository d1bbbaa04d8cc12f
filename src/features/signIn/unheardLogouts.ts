import { repeatLogout } from '../../actions/auth'
import { NO_REPLY, type Outcome } from '../../api/createController'
import { isUnsure, replyOf } from '../../api/reply'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'

const readAll = async () => (await storage.get('unheard_logouts')) ?? []

async function change(next: (tokens: string[]) => string[]): Promise<void> {
  const tokens = next(await readAll())
  const done = tokens.length > 0 ? storage.save('unheard_logouts', tokens) : storage.remove('unheard_logouts')
  // The logout itself goes on.
  await done.catch(bugsnagNotify)
}

/** Until the server has heard of a logout, the messages of whoever has left still come to this device. */
export const noteLogout = (token: string) => change((tokens) => [...tokens, token])

export async function settleLogout(token: string, outcome: Outcome): Promise<void> {
  if (!isUnsure(replyOf(outcome))) await change((tokens) => tokens.filter((one) => one !== token))
}

export async function repeatLogouts(): Promise<void> {
  for (const token of await readAll()) {
    await settleLogout(token, await repeatLogout(token).catch(() => NO_REPLY))
  }
}
