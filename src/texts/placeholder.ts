/**
 * Fills the empty fields for username and password with a prompt.
 */
export const placeholder = {
  'placeholder.username': ['Enter your username', 'Masukkan Nama Pengguna anda'],
  'placeholder.password': ['Enter your password', 'Masukkan Kata Laluan anda'],
} as const
