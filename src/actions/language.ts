import type { StoreAction } from '../api/createController'

/** Switches every text of the running application; storing the choice is up to the caller. */
export const languageActionExecute = (locale: string): StoreAction => ({
  type: 'CHANGE_LANGUAGE',
  selected_locale: locale,
})
