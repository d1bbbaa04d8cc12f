import type { Product } from './catalogue'

/** "1,000.00" */
export const writePrice = (cents: number): string =>
  (cents / 100).toLocaleString('en', { minimumFractionDigits: 2, maximumFractionDigits: 2 })

export const ringgit = (cents: number): string => `RM${writePrice(cents)}`

/** What is to be paid for a product of this price. Half a cent of a discount counts as a whole one. */
export function priceAfterDiscount({ discount }: Product, price: number): number {
  if (!discount) return price
  const wanted =
    'off' in discount ? discount.off : Math.min(Math.round((price * discount.percent) / 100), discount.max ?? price)
  return Math.max(0, price - wanted)
}
