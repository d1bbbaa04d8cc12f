import { repeatLogout } from '../../actions/auth'
import { NO_REPLY, type Outcome } from '../../api/createController'
import { isUnanswered, replyOf } from '../../api/reply'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'

const change = (next: (tokens: string[]) => string[]): Promise<void> =>
  storage
    .change('unheard_logouts', (tokens = []) => {
      const left = next(tokens)
      return left.length > 0 ? left : undefined
    })
    // The logout itself goes on.
    .catch(bugsnagNotify)

/** Until the server has heard of a logout, the messages of whoever has left still come to this device. */
export const noteLogout = (token: string) => change((tokens) => [...tokens, token])

export async function settleLogout(token: string, outcome: Outcome): Promise<void> {
  if (!isUnanswered(replyOf(outcome))) await change((tokens) => tokens.filter((one) => one !== token))
}

export async function repeatLogouts(): Promise<void> {
  for (const token of (await storage.get('unheard_logouts')) ?? []) {
    await settleLogout(token, await repeatLogout(token).catch(() => NO_REPLY))
  }
}
