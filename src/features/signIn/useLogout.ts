import { useStore } from 'react-redux'

import { authActionExecute } from '../../actions/auth'
import { languageActionExecute } from '../../actions/language'
import { endSession } from '../../api/session'
import { useAppDispatch } from '../../api/useCall'
import { briefly } from '../../platform/briefly'
import { deviceLocale } from '../../platform/locale'
import { reset } from '../../platform/navigation'
import { storage, type StoredKey } from '../../platform/storage'
import type { RootState } from '../../reducers/rootReducer'
import { forgetUser } from './forgetUser'

/**
 * Ends the session: what the phone knows of the user goes, the server is told, and the sign-in screen opens, whether or
 * not the server answers in time.
 */
export function useLogout() {
  const dispatch = useAppDispatch()
  const { getState } = useStore<RootState>()

  return async function logout(kept?: StoredKey[]): Promise<void> {
    endSession()
    // After a sign-in with an expired password only the store has the token of the new session.
    const token = (await storage.get('account_login'))?.token || getState().authReducer.token
    await forgetUser(kept)
    if (token) await briefly(dispatch(authActionExecute(token, 'post_userLogOut')))
    reset('LoginContainer')
    // Only now: the screens of who has left would be drawn anew.
    dispatch(languageActionExecute(deviceLocale()))
  }
}
