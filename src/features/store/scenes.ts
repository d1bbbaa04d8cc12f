/*
 * Maps each store scene to a function that imports its screen, so that a screen's module is
 * requested only when its function is called.
 */
import type { ScenesOf } from '../../platform/navigation'

export const storeScenes = {
  StoreCategoryContainer: () => import('./StoreHomeContainer'),
  StoreShopByProductsContainer: () => import('./StoreCategoryListContainer'),
  StoreSubcategoryContainer: () => import('./StoreSubcategoryContainer'),
  StoreProductContainer: () => import('./StoreProductContainer'),
  StoreProductDetailContainer: () => import('./StoreProductDetailContainer'),
  StorePaymentContainer: () => import('./purchase/StorePaymentContainer'),
  StoreSuccessContainer: () => import('./purchase/PurchaseResultContainer'),
  StoreTransactionContainer: () => import('./StoreTransactionContainer'),
  StoreTransactionDetailContainer: () => import('./StoreTransactionDetailContainer'),
}

/**
 * Derives the navigation's scene props from the table above, so the names needn't be listed twice.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof storeScenes> {}
}
