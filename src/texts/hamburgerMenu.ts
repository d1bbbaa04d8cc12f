/**
 * Words the settings, the help and the description of the application. Keys are whole strings, not
 * paths: 'hamburger_menu.settings' is only the start of other keys and has no text itself, which
 * is why the heading has a key of its own, 'hamburger_menu.settings_label'. The name "App
 * Settings" stands in `drawer` too, and a message in `relogin` sends the user there by that name.
 * Whoever renames it has to change those places as well, in both languages.
 */
export const hamburgerMenu = {
  'hamburger_menu.settings_label': ['Settings', 'Tetapan'],
  'hamburger_menu.settings.app_settings': ['App Settings', 'Tetapan Aplikasi'],
  'hamburger_menu.settings.email_settings': ['Email settings', 'Tetapan E-mel'],
  'hamburger_menu.settings.security_settings': ['Security Settings', 'Tetapan Keselamatan'],
  'hamburger_menu.settings.security': ['Security', 'Keselamatan'],
  'hamburger_menu.settings.notifications': ['Notifications', 'Pemberitahuan'],
  'hamburger_menu.settings.change_password': ['Change my password', 'Tukar Kata Laluan saya'],
  'hamburger_menu.settings.biometric': ['Use Biometrics to authenticate', 'Gunakan Biometrik untuk pengesahan'],
  'hamburger_menu.settings.confirm_biometric': ['Confirm biometrics', 'Sahkan Biometrik'],
  'hamburger_menu.settings.languages': ['Languages', 'Bahasa'],
  'hamburger_menu.settings.language_settings': ['Language Settings', 'Tetapan Bahasa'],
  'hamburger_menu.help_and_support.title': ['Help & Support', 'Bantuan & Sokongan'],
  'hamburger_menu.help_and_support.coming_soon': ['Coming Soon', 'Akan Datang'],
  'hamburger_menu.help_and_support.description': [
    'Meanwhile, if you have any queries, please contact your HR admin',
    'Sementara itu, jika anda mempunyai sebarang pertanyaan, sila hubungi admin HR anda',
  ],
  'hamburger_menu.about.description': [
    'Tavlo is a mobile first HR Solution that provides you the ability to perform HR related transactions from the convenience of your mobile phone!',
    'Tavlo ialah penyelesaian HR yang mengutamakan peranti mudah alih dan membolehkan anda menguruskan urusan berkaitan HR dengan mudah melalui telefon bimbit anda!',
  ],
  'hamburger_menu.about.brought_by': ['Brought to you by', 'Dipersembahkan oleh'],
} as const
