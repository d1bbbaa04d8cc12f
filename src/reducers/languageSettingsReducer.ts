import { text } from '../api/readers'
import type { StoreAction } from '../api/createController'
import { Translator } from '../texts/translator'

const initial = { locale: 'en' }

/** The one slice whose change reaches outside the store: the translator takes the language over first. */
export function languageSettingsReducer(state = initial, action: StoreAction) {
  if (action.type !== 'CHANGE_LANGUAGE') return state
  const locale = text(action.selected_locale)
  Translator.locale = locale
  return { ...state, locale }
}
