/**
 * Words the return of a user who has to sign in again, and tells where unfinished input went.
 * Drafts made for somebody else have a text of their own, which needs `userName`; the greeting
 * needs `name`, so that "Aina" gives "Welcome Back Aina!". A gap without a value stays visible as
 * {{name}}. The message about lost biometrics leads the user to "App Settings", so that name must
 * match the one in the menu in both languages.
 */
export const relogin = {
  'relogin.welcome': ['Welcome Back {{name}}!', 'Selamat Kembali {{name}}!'],
  'relogin.input_kept': [
    'What you had entered is kept among your drafts.',
    'Maklumat yang telah anda isi disimpan dalam draf anda.',
  ],
  'relogin.input_kept_on_behalf': [
    'What you had entered is kept among the drafts on behalf of {{userName}}.',
    'Maklumat yang telah anda isi disimpan dalam draf bagi pihak {{userName}}.',
  ],
  'relogin.sign_in': ['Sign In', 'Log Masuk'],
  'relogin.biometric': ['Sign in with Biometrics', 'Log Masuk dengan Biometrik'],
  'relogin.sso_google': ['Relogin with Google', 'Log Masuk semula dengan Google'],
  'relogin.sso_microsoft': ['Relogin with Microsoft', 'Log Masuk semula dengan Microsoft'],
  'relogin.biometric_message': [
    'Scan your biometrics on the device scanner to continue',
    'Imbas Biometrik anda pada pengimbas peranti untuk meneruskan',
  ],
  'relogin.biometric_lost': [
    'Biometrics must be set up again, for example because another fingerprint or face was added to this phone. Sign in without them, then switch them on in App Settings.',
    'Biometrik perlu ditetapkan semula, contohnya kerana cap jari atau wajah lain telah ditambah pada telefon ini. Log Masuk tanpanya, kemudian aktifkannya dalam Tetapan Aplikasi.',
  ],
  'relogin.not_your_account': ['Not your account?', 'Bukan akaun anda?'],
  'relogin.logout': ['Logout now', 'Log Keluar sekarang'],
  'relogin.biometric_sensor': [
    'Place your fingertip on the sensor to sign into Tavlo',
    'Letakkan hujung jari anda pada sensor untuk Log Masuk ke Tavlo',
  ],
  'relogin.powered_by': ['Powered by', 'Dikuasakan oleh'],
} as const
