/*
 * Maps scene keys to functions that import their screens on demand: a screen's module is loaded
 * when its function is called, not when this map is. The same map gives the navigation module its
 * types for these scenes.
 */
import type { ScenesOf } from '../../../platform/navigation'

/** Nothing in the application leads to these any more: they open by their scene key alone. */
export const earlierExpenseScenes = {
  ExpenseActionsContainer: () => import('./ExpenseActionsContainer'),
  ExpenseTypesContainer: () => import('./ExpenseTypesContainer'),
  GenericExpenseContainer: () => import('./GenericExpenseContainer'),
  TransportationMileageContainer: () => import('./TransportationMileageContainer'),
  TravelAllowanceContainer: () => import('./TravelAllowanceContainer'),
  EntertainmentExpenseContainer: () => import('./EntertainmentExpenseContainer'),
  MealAllowanceContainer: () => import('./MealAllowanceContainer'),
  TransportationSingleMileageContainer: () => import('./TransportationSingleMileageContainer'),
  ExpenseRequestContainer: () => import('./ExpenseRequestContainer'),
  ExpenseTeamRequestContainer: () => import('./ExpenseTeamRequestContainer'),
  ExpenseWithdrawnRequestContainer: () => import('./ExpenseWithdrawnRequestContainer'),
}

/**
 * Takes the keys from the map itself, so a scene added above is typed here without a second entry.
 */
declare module '../../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof earlierExpenseScenes> {}
}
