import { announce } from './announce'

/** Has a phone's screen reader say what a browser's says by itself: an alert, the name of a dialog. */
export function announceOnPhone(text: string | false | null | undefined): void {
  if (text) announce(text)
}
