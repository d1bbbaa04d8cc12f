import { askOnPage } from './pageDialog'

/**
 * Stands in for the phone's own alert. Only its buttons close it, whatever opens below; yields the one that is tapped.
 */
export const showAlert = (title: string, message: string, ...buttons: string[]): Promise<string> =>
  askOnPage({ title, message, buttons: buttons.map((text) => ({ text, value: text })) })
