/**
 * Names the entries of the drawer; `hamburgerMenu` words two of them again under its own keys.
 */
export const drawer = {
  'drawer.app_settings': ['App Settings', 'Tetapan Aplikasi'],
  'drawer.help_and_support': ['Help & Support', 'Bantuan & Sokongan'],
  'drawer.about': ['About', 'Perihal'],
  'drawer.log_out': ['Log out', 'Log Keluar'],
  'drawer.feedback': ['Feedback', 'Maklum Balas'],
} as const
