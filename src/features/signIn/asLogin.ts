import type { LoginResponse } from '../../actions/signIn'
import { type ApiResponse, isText } from '../../api/apiResponse'
import type { Reply } from '../../api/useCall'
import { t } from '../../texts/translator'

const isLogin = (body: ApiResponse): body is LoginResponse => isText(body.data) && isText(body.user)

/** The reply of a sign-in. One without a token or a name signs nobody in, whatever its status says. */
export function asLogin(reply: Reply): Reply<LoginResponse> {
  if (!reply.ok) return reply
  return isLogin(reply.body) ? { ...reply, data: reply.body } : { ok: false, message: t('common.please_retry') }
}
