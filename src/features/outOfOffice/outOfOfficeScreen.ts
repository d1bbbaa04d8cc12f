/** What analytics calls the delegation and the form of a new one. */
export const outOfOfficeScreen = {
  sceneName: 'my_ooo_screen',
  className: 'MyOutOfOfficeScreen',
  logEvent: 'view_my_oooo_screen',
}
