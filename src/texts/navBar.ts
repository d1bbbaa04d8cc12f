/**
 * Names the places in the navigation bar, and asks before logging out.
 */
export const navBar = {
  'nav_bar.home': ['Home', 'Utama'],
  'nav_bar.notifications': ['Notifications', 'Pemberitahuan'],
  'nav_bar.my_profile': ['My Profile', 'Profil Saya'],
  'nav_bar.logout_alert': ['Are you sure you want to log out?', 'Adakah anda pasti mahu Log Keluar?'],
} as const
