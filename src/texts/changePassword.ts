/**
 * Words the form that changes a password. The keys start with `change_password`, the name under
 * which `texts` lists this table, not with the name of the constant. The guide only tells the user
 * the password rules, here at least 8 characters: where those rules change, both languages must
 * follow.
 */
export const changePassword = {
  'change_password.title': ['Change Password', 'Tukar Kata Laluan'],
  'change_password.current': ['Current Password', 'Kata Laluan Semasa'],
  'change_password.new': ['Enter New Password', 'Masukkan Kata Laluan Baru'],
  'change_password.retype': ['Retype New Password', 'Taip Semula Kata Laluan Baru'],
  'change_password.guide': [
    'Password must contain at least 8 characters with at least 1 uppercase and lowercase letter, 1 number and 1 symbol.',
    'Kata Laluan mesti mengandungi sekurang-kurangnya 8 aksara dengan sekurang-kurangnya 1 huruf besar dan huruf kecil, 1 nombor dan 1 simbol.',
  ],
  'change_password.logout_guide': [
    'You will be logged out upon changing your password',
    'Akaun anda akan dilog keluar selepas Kata Laluan ditukar',
  ],
  'change_password.show': ['Show password', 'Tunjukkan Kata Laluan'],
  'change_password.hide': ['Hide password', 'Sembunyikan Kata Laluan'],
} as const
