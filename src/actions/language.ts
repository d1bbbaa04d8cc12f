import type { StoreAction } from '../api/createController'
import type { Locale } from '../texts/translator'

/** Switches every text of the running application; storing the choice is up to the caller. */
export const languageActionExecute = (locale: Locale): StoreAction => ({
  type: 'CHANGE_LANGUAGE',
  selected_locale: locale,
})
