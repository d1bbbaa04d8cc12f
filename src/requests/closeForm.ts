import { type OwnScene, type SceneKey, stack } from '../platform/navigation'

/** The earlier menus, from which the same forms are reached. */
const earlierHomes: Partial<Record<SceneKey, SceneKey>> = {
  LeaveModuleHomeContainer: 'LeavesActionsContainer',
  TravelModuleHomeContainer: 'TravelActionsContainer',
  ExpenseModuleHomeContainer: 'ExpenseActionsContainer',
}

/**
 * Closes the form of a request that has been sent or kept, with every screen that led to it: down to the module's home,
 * or to the main screen where the module wasn't entered through its home. False where the user has gone on in the
 * meantime; what they opened above stays.
 */
export function closeForm(form: OwnScene, home: SceneKey): boolean {
  const isWatched = form.isOnTop()
  const nearest = stack().findLast((scene) => scene === home || scene === earlierHomes[home])
  if (!nearest || !form.closeTo(nearest)) form.closeTo('navigationBar')
  return isWatched
}
