import { current, type Entry, popTo, type SceneKey } from '../platform/navigation'

/**
 * Closes the form of a request that has been sent or kept, with every screen that led to it: down to the module's home,
 * or to the main screen where the module wasn't entered through its home. False where the user has gone on in the
 * meantime; they stay.
 */
export function closeForm(form: Entry | undefined, home: SceneKey): boolean {
  return current() === form && (popTo(home) || popTo('navigationBar'))
}
