import type { StoreAction } from '../api/createController'
import { type Locale, Translator } from '../texts/translator'

const initial = { locale: 'en' as Locale }

/** The one slice whose change reaches outside the store: the translator takes the language over first. */
export function languageSettingsReducer(state = initial, action: StoreAction) {
  if (action.type !== 'CHANGE_LANGUAGE') return state
  const locale = action.selected_locale as Locale
  Translator.locale = locale
  return { ...state, locale }
}
