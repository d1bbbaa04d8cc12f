/**
 * Words the first sign-in; 'login.username' holds the words "Sign in", not a field's name.
 */
export const login = {
  'login.username': ['Sign in', 'Log Masuk'],
  'login.sso_helper_text': ['or login with SSO', 'atau Log Masuk dengan SSO'],
  'login.sso_google': ['Log in with Google', 'Log Masuk dengan Google'],
  'login.sso_microsoft': ['Log in with Microsoft', 'Log Masuk dengan Microsoft'],
} as const
