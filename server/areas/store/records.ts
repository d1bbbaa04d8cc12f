/*
 * Shapes categories, products and purchases into the records of the store's replies. The fields
 * that a product and a purchase share come from about; productRecord adds the current price and
 * stock, transactionRecord what was really paid, and purchaseRecord extends the latter. Amounts
 * are held in cents and converted here, so no caller should convert them again.
 */
import { writeDay } from '../../clock'
import { timestamp } from '../../requests/approvals'
import { writeCents } from '../expenses/money'
import type { Category, Product, SubCategory } from './catalogue'
import { priceAfterDiscount, writePrice } from './prices'
import { expiryOf, isSoldOut, type Purchase, type Store } from './store'

const picture = (name: string) => `/pages/pictures/store-${name}.png`

/** What a tap on a category opens. */
const CategoryType = { subCategories: 1, page: 2, miniApp: 3 }

/**
 * The type tells how to read the url: for 2 it is the path of a page, for 3 the name of a
 * mini-app, and for 1 it is empty because the sub-categories open.
 */
function targetOf({ opens }: Category) {
  if (!opens) return { type: CategoryType.subCategories, url: '' }
  return 'page' in opens
    ? { type: CategoryType.page, url: opens.page }
    : { type: CategoryType.miniApp, url: opens.miniApp }
}

export const categoryRecord = (category: Category) => ({
  id: category.id,
  categoryName: category.name,
  ...targetOf(category),
  image: picture(category.picture),
  is_featured: !!category.banner,
  featured_banner: category.banner ? picture(category.banner) : '',
})

export const subCategoryRecord = ({ id, name, picture: image }: SubCategory) => ({
  id,
  subCategoryName: name,
  image: picture(image),
})

/**
 * A fixed discount is sent in ringgit, so 2000 cents become 20, while a percentage goes out as it
 * is. One of 0 percent still has the type PERCENT. Without an upper limit, maxDiscount is
 * undefined.
 */
function discountRecord({ discount }: Product) {
  if (!discount) return { discount: 0, discountType: '' }
  return 'off' in discount
    ? { discount: discount.off / 100, discountType: 'FIXED' }
    : { discount: discount.percent, discountType: 'PERCENT', maxDiscount: discount.max && writeCents(discount.max) }
}

/** What a product and its purchase have in common. */
const about = (product: Product) => ({
  title: product.title,
  image: picture(product.subCategory.picture),
  ...discountRecord(product),
  isDynamicAmount: Number(typeof product.price !== 'number'),
  isEtu: Number(product.brings === 'credit'),
  instructions: product.instructions ?? '',
})

function priceRecord(product: Product) {
  const { price } = product
  // There is no single price to show, so both amounts are zero and the range counts. 100000 cents
  // become "1,000.00"; readPrice takes that comma out when the application sends the amount back.
  if (typeof price !== 'number') {
    return {
      amount: '0.00',
      originalAmount: '0.00',
      // In ringgit, whatever the names say.
      minAmountCents: writePrice(price.from),
      maxAmountCents: writePrice(price.to),
    }
  }
  // For Helang RM10, 1000 cents less 10 percent leave 900 to pay, and the original stays 1000.
  return { amount: writeCents(priceAfterDiscount(product, price)), originalAmount: writeCents(price) }
}

/**
 * The expiry date is reckoned as if the product were bought now; a purchase reckons it from
 * boughtAt.
 */
export const productRecord = (store: Store, product: Product) => ({
  id: product.id,
  ...about(product),
  ...priceRecord(product),
  outOfStock: isSoldOut(store, product),
  expiryDate: expiryOf(product, timestamp()),
})

/** As in the history. */
export const transactionRecord = (purchase: Purchase) => {
  // Price and due come from the purchase, not the product, since the buyer may have chosen the
  // amount. The discount fields still come from the product.
  const { id, product, price, due, boughtAt, code, pin, usedAt, redeemedAt } = purchase
  const { name } = product.subCategory
  return {
    id,
    ...about(product),
    subCategoryName: name,
    subcategory: name,
    originalAmount: writeCents(price),
    amount: writeCents(due),
    txn_date: writeDay(boughtAt),
    expiryDate: expiryOf(product, boughtAt),
    accountNumber: purchase.account,
    voucher: code,
    isPin: Number(product.brings === 'pin'),
    securityPin: pin,
    used: Number(!!(usedAt || redeemedAt)),
    usedDate: usedAt ?? null,
    redeemedDate: redeemedAt ?? null,
  }
}

/** As the buyer gets it when it is made. */
export const purchaseRecord = (purchase: Purchase) => ({
  ...transactionRecord(purchase),
  pin: purchase.pin,
  discountedAmount: writeCents(purchase.due),
})
