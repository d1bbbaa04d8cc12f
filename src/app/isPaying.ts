import { stack } from '../platform/navigation'

/** Whether one of the scenes is a payment page. Money may be on its way, and only that page hears of it. */
export const isPaying = (scenes = stack()): boolean =>
  scenes.some((scene, index) => scene === 'WebViewContainer' && scenes[index - 1] === 'StorePaymentContainer')
