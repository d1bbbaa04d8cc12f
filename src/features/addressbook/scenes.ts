/*
 * Ties scene names to screens that load when first needed, and adds the names with their props to
 * navigation's types.
 */
import type { ScenesOf } from '../../platform/navigation'

export const addressbookScenes = {
  navigationAddressListBar: () => import('./NavBarAddressListContainer'),
  AddressListContainer: () => import('./AddressListContainer'),
  UserDetailsContainer: () => import('./UserDetailsContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof addressbookScenes> {}
}
