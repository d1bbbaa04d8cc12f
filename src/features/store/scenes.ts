import type { ScenesOf } from '../../platform/navigation'

export const storeScenes = {
  StoreCategoryContainer: () => import('./StoreCategoryContainer'),
  StoreShopByProductsContainer: () => import('./StoreShopByProductsContainer'),
  StoreSubcategoryContainer: () => import('./StoreSubcategoryContainer'),
  StoreProductContainer: () => import('./StoreProductContainer'),
  StoreProductDetailContainer: () => import('./StoreProductDetailContainer'),
  StorePaymentContainer: () => import('./StorePaymentContainer'),
  StoreSuccessContainer: () => import('./StoreSuccessContainer'),
  StoreTransactionContainer: () => import('./StoreTransactionContainer'),
  StoreTransactionDetailContainer: () => import('./StoreTransactionDetailContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof storeScenes> {}
}
