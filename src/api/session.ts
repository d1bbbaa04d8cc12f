import { isSameUser } from '../platform/isSameUser'
import { type AccountLogin, storage } from '../platform/storage'

interface Session {
  /** Who has signed in here. */
  username?: string
}

let present: Session = {}

/** Ends the session at the logout: whatever was under way belongs to nobody any more. */
export const endSession = () => void (present = {})

/** Remembers the present session. The function that comes back says whether it still goes on. */
export function rememberSession(): () => boolean {
  const own = present
  return () => own === present
}

/** Keeps who has just signed in. */
export function keepLogin(account: AccountLogin): Promise<void> {
  present.username = account.username
  return storage.save('account_login', account)
}

/**
 * The token of whoever has signed in here; another tab of the browser may have renewed it. When somebody else has
 * signed in there, the token never comes, and whatever needs it ends: this page is about to leave.
 */
export async function ownToken(): Promise<string | undefined> {
  const account = await storage.get('account_login')
  if (account && !isSameUser(account.username, present.username ?? '')) return new Promise(() => {})
  return account?.token
}
