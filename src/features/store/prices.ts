import { number } from '../../api/readers'
import { withPoint } from '../../ui/withPoint'
import type { StoreProduct, Ware } from './StoreProduct'

/** The cents of a price, such as "1,000.00", or of a typed one; not a number where the text says none. */
export function centsOf(price: string): number {
  const pointed = withPoint(price.trim()).replaceAll(',', '')
  return /^-?(\d+\.?\d*|\.\d+)$/.test(pointed) ? Math.round(Number(pointed) * 100) : NaN
}

/** "1000.00", as the server and the forms of claims read it. */
export const writeCents = (cents: number): string => (cents / 100).toFixed(2)

/** "1,000.00" */
export const showCents = (cents: number): string => writeCents(cents).replace(/\B(?=(\d{3})+\.)/g, ',')

/** The same for a price of the server, however it writes it; nothing where it can't be read. */
export function shownPrice(price: string): string | undefined {
  const cents = centsOf(price)
  return Number.isNaN(cents) ? undefined : showCents(Math.max(0, cents))
}

/** A discount counts where the server names its size and its kind. */
export const hasDiscount = ({ discount, discountType }: Ware): boolean => centsOf(discount) > 0 && discountType !== ''

/** In cents. */
export interface Sum {
  base: number
  discount: number
  total: number
}

function discountFor({ discount, discountType, maxDiscount }: Ware, base: number): number {
  const wanted = discountType === 'PERCENT' ? Math.round((base * (number(discount) ?? 0)) / 100) : centsOf(discount)
  return Math.min(wanted, centsOf(maxDiscount) || Infinity, base)
}

/**
 * What a product costs, at the amount that the buyer has typed where the price is free. Nothing where that can't be
 * paid, or where a price can't be read.
 */
export function sumOf(product: StoreProduct, typed: string): Sum | undefined {
  if (!product.isDynamicAmount) {
    // More may be taken off than it costs.
    const total = Math.max(0, centsOf(product.amount))
    // It is ordered at its full price, whether or not the server names a discount.
    const base = Math.max(total, centsOf(product.originalAmount) || 0)
    return Number.isNaN(total) ? undefined : { base, discount: base - total, total }
  }
  const base = centsOf(typed)
  if (!(base >= centsOf(product.minAmountCents) && base <= centsOf(product.maxAmountCents))) return undefined
  const discount = hasDiscount(product) ? discountFor(product, base) : 0
  return { base, discount, total: base - discount }
}

/**
 * What a field for an amount holds after a change: figures, as they are typed, and never more than the highest amount. A
 * figure in their midst can be replaced without the others moving.
 */
export function readTypedAmount(text: string, highest: string): string {
  const typed = text.replace(/[^\d.,]/g, '').replace(/(\.\d\d).*$/, '$1')
  if (typed === '0') return ''
  return centsOf(typed) > centsOf(highest) ? writeCents(centsOf(highest)) : typed
}
