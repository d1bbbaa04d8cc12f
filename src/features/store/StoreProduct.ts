import type { Flag, Id } from '../../api/byValue'
import { recordsFrom } from '../../api/replyShapes'
import { t } from '../../texts/translator'
import { hasDiscount } from './prices'

export interface StoreCategory {
  id: Id
  categoryName: string
  /** What a tap opens. */
  type?: Id
  /** The address of its web page, or the name of the partner's mini-app. */
  url?: string
  image?: string
  is_featured?: Flag
  featured_banner?: string
}

export interface StoreSubcategory {
  id: Id
  subCategoryName: string
  image?: string
}

/** What a product and its purchase have in common. Prices are texts in ringgit, such as "1,000.00". */
interface Ware {
  id: Id
  title: string
  image?: string
  /** After the discount. */
  amount?: string
  originalAmount?: string
  /** A percentage where the type is "PERCENT", else ringgit. */
  discount?: number | string | null
  discountType?: string | null
  maxDiscount?: number | string | null
  /** The buyer chooses the amount. */
  isDynamicAmount?: Flag
  /** It goes to an account, and brings no code. */
  isEtu?: Flag
  expiryDate?: string | null
  instructions?: string | null
  subcategory?: string
}

export interface StoreProduct extends Ware {
  outOfStock?: Flag
  /** In ringgit, whatever the names say. */
  minAmountCents?: string
  maxAmountCents?: string
  category?: string
}

export interface StoreTransaction extends Ware {
  subCategoryName?: string
  voucher?: string | null
  used?: Flag
  redeemedDate?: string | null
  /** The buyer may mark it as used. */
  isPin?: Flag
  accountNumber?: string
  securityPin?: string | null
  txn_date?: string
  /** Of a purchase that has just been made: whether it brought a code. */
  pin?: string | null
  /** What was paid. */
  discountedAmount?: string
}

/** A product as the screens hand it on. */
export const productsFrom = (value: unknown) => recordsFrom<StoreProduct>(value, 'title', 'image')

/** "10% OFF", "RM5 OFF"; nothing where there is no discount. */
export function generateDiscountText(ware: Pick<Ware, 'discount' | 'discountType'>): string {
  if (!hasDiscount(ware)) return ''
  const size = ware.discountType === 'PERCENT' ? `${ware.discount}%` : `${t('currency.rm')}${ware.discount}`
  return `${size} ${t('store.off').toUpperCase()}`
}

export type VoucherState = 'available' | 'used' | 'redeemed'

export function voucherState({ used, redeemedDate }: StoreTransaction): VoucherState {
  if (Number(used) !== 1) return 'available'
  return redeemedDate ? 'redeemed' : 'used'
}
