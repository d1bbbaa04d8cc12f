import { announce } from '../platform/announce'
import { t } from '../texts/translator'

/** Milliseconds after which the user is told. Most calls take less, and would only make the screen flash. */
export const PATIENCE = 300

/** Has a screen reader say that something loads, if it takes long. The returned function ends the wait. */
export function announceLoading(): () => void {
  let takeBack = () => {}
  const timer = setTimeout(() => (takeBack = announce(t('accessibility.loading'))), PATIENCE)
  return () => {
    clearTimeout(timer)
    takeBack()
  }
}
