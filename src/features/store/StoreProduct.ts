import { flag, id, maybe, moment, number, record, type RecordOf, text, type ValueOf } from '../../api/readers'

export const storeCategory = record({
  id,
  categoryName: text,
  /** What a tap opens. */
  type: number,
  /** The address of its web page, or the name of the partner's mini-app. */
  url: text,
  image: text,
  is_featured: flag,
  featured_banner: text,
})
export type StoreCategory = ValueOf<typeof storeCategory>

export const storeSubcategory = record({ id, subCategoryName: text, image: text })

const bought = {
  id,
  title: text,
  image: text,
  subcategory: text,
  /** It goes to an account, and brings no code. */
  isEtu: flag,
  /** The buyer chooses the amount. */
  isDynamicAmount: flag,
}

/** What stays known of a product once it is bought. */
export const boughtProduct = record(bought)

/** The tab of the transactions on which a product is found: credit brings no code. */
export const tabOf = ({ isEtu }: ValueOf<typeof boughtProduct>): number => (isEtu ? 1 : 0)

/** What a product and its purchase have in common. Prices are texts in ringgit, such as "1,000.00". */
const ware = {
  ...bought,
  /** After the discount. */
  amount: text,
  originalAmount: text,
  /** A percentage where the type is "PERCENT", else ringgit. */
  discount: text,
  discountType: text,
  maxDiscount: text,
  outOfStock: flag,
  expiryDate: moment,
  instructions: text,
}
export type Ware = RecordOf<typeof ware>

export const storeProduct = record({
  ...ware,
  /** In ringgit, whatever the names say. */
  minAmountCents: text,
  maxAmountCents: text,
  category: text,
  /** Where it was found; missing where the store recommends it. */
  subCategoryId: maybe(id),
})
export type StoreProduct = ValueOf<typeof storeProduct>

export const storeTransaction = record({
  ...ware,
  subCategoryName: text,
  voucher: text,
  used: flag,
  redeemedDate: moment,
  /** The buyer may mark it as used. */
  isPin: flag,
  accountNumber: text,
  securityPin: text,
  txn_date: text,
  /** Of a purchase that has just been made: whether it brought a code. */
  pin: text,
  /** What was paid. */
  discountedAmount: text,
})
export type StoreTransaction = ValueOf<typeof storeTransaction>

export type VoucherState = 'available' | 'used' | 'redeemed'

export function voucherState({ used, redeemedDate }: StoreTransaction): VoucherState {
  if (!used) return 'available'
  return redeemedDate ? 'redeemed' : 'used'
}
