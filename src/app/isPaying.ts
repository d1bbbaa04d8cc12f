import { stack } from '../platform/navigation'

/** Whether a payment page is open. Money may be on its way, and only that page hears of it. */
export const isPaying = (): boolean =>
  stack().some((scene, index, all) => scene === 'WebViewContainer' && all[index - 1] === 'StorePaymentContainer')
