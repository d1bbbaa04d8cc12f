import { stack } from '../platform/navigation'

/** Whether money may be on its way: only the open payment page hears of it. */
export const isPaying = (): boolean => stack().includes('StorePaymentContainer')
