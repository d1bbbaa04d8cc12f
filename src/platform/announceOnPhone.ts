import { announce } from './announce'

/** For what a browser's screen reader says by itself: an alert, the name of a dialog. */
export function announceOnPhone(text: string | false | null | undefined): void {
  if (text) announce(text)
}
