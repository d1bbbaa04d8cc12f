import { authActionExecute } from '../../actions/auth'
import { briefly } from '../../api/briefly'
import type { Dispatch } from '../../api/useCall'
import { reset } from '../../platform/navigation'
import { setBadge } from '../../platform/push'
import { storage, type StoredKey } from '../../platform/storage'

const KEPT: StoredKey[] = ['last_username', 'push_token', 'fave_modules']

/**
 * Ends the session: what the phone knows of the user goes, the server is told, and the sign-in screen opens, whether or
 * not the server answers in time. `token` counts only where the stored record is gone already.
 */
export async function logout(dispatch: Dispatch, options: { token?: string; keep?: StoredKey[] } = {}): Promise<void> {
  const { keep = KEPT } = options
  const token = (await storage.get('account_login'))?.token ?? options.token
  const keys = (await storage.keys()).filter((key) => !keep.includes(key as StoredKey))
  await Promise.allSettled(keys.map((key) => storage.remove(key)))
  if (token) await briefly(dispatch(authActionExecute(token, 'post_userLogOut')))
  void setBadge(0)
  reset('LoginContainer')
}
