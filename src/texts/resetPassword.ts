/**
 * Words the request for a new password, which goes by username; the translator finds it under
 * `reset_password`.
 */
export const resetPassword = {
  'reset_password.title': ['Reset Password', 'Tetapkan Semula Kata Laluan'],
  'reset_password.guide': [
    'Enter the username that you have registered with Tavlo',
    'Masukkan Nama Pengguna yang telah anda daftarkan dengan Tavlo',
  ],
  'reset_password.required_username': [
    'A username is required to sign in.',
    'Nama Pengguna diperlukan untuk Log Masuk.',
  ],
} as const
