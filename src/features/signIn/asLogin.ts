import { bodyAs, type Reply } from '../../api/reply'
import { type LoginResponse, loginResponse } from '../../actions/signIn'
import { t } from '../../texts/translator'

/** The reply of a sign-in. One without a token or a name signs nobody in, whatever its status says. */
export function asLogin(reply: Reply): Reply<LoginResponse> {
  const login = bodyAs(loginResponse)(reply)
  if (!login.ok || (login.data.data.trim() && login.data.user.trim())) return login
  return { ok: false, message: t('common.please_retry') }
}
