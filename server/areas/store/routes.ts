/*
 * Serves the catalogue, a buyer's own purchases, and the steps of buying. An order goes to payment
 * first: if nothing is due it is bought at once, otherwise the reply names a payment page. When
 * that page reports success, the application calls purchase with the payment's reference to get
 * what was bought. The catalogue is the same for everybody, while stock, payments and purchases
 * belong to the company's store.
 */
import { ok, refuse, Reply, type Routes, text } from '../../routes'
import { CATEGORIES, PRODUCTS, SUB_CATEGORIES } from './catalogue'
import { readOrder } from './readOrder'
import { categoryRecord, productRecord, purchaseRecord, subCategoryRecord, transactionRecord } from './records'
import { buyAtOnce, markAsUsed, purchaseFor, startPayment } from './store'

/**
 * The store alone answers with lists, whose one element is the usual reply. Where more is wrong than the store's own
 * rules can say, as when nobody is signed in, the reply is what it is elsewhere.
 */
export const inList = ({ body, headers, httpStatus }: Reply): Reply =>
  new Reply(httpStatus === 200 ? `[${body}]` : body, headers, httpStatus)

export const store: Routes = {
  'GET v1/services/getCategories': () => ok(CATEGORIES.map(categoryRecord)),
  'GET v1/services/getSubCategories/:category': ({ params }) => {
    // Ids are compared as text, so "01" doesn't find category 1.
    const category = CATEGORIES.find(({ id }) => String(id) === params.category)
    if (!category) return refuse('This category does not exist any more.')
    // Compares the objects themselves, which works because sub-categories refer to the very
    // objects in CATEGORIES. One without any, such as Cinema, gives an empty list and no refusal.
    return ok({ sub_categories: SUB_CATEGORIES.filter((one) => one.category === category).map(subCategoryRecord) })
  },
  'GET v1/services/getProducts/:subCategory': ({ company, params }) => {
    const subCategory = SUB_CATEGORIES.find(({ id }) => String(id) === params.subCategory)
    if (!subCategory) return refuse('This category does not exist any more.')
    const products = PRODUCTS.filter((one) => one.subCategory === subCategory)
    return ok({
      products: products.map((product) => productRecord(company.store, product)),
      category: subCategory.category.name,
      sub_category: subCategory.name,
    })
  },
  'GET v1/services/featured': ({ company }) =>
    ok({
      products: PRODUCTS.filter(({ isFeatured }) => isFeatured).map((product) => productRecord(company.store, product)),
    }),

  'GET v1/services/history': ({ company, person }) =>
    ok(company.store.purchases.filter((one) => one.person === person).map(transactionRecord)),
  'GET v1/services/transaction/:id': ({ company, person, params }) => {
    // Somebody else's purchase gets the same 404 as an unknown id.
    const purchase = company.store.purchases.find((one) => one.person === person && String(one.id) === params.id)
    return purchase ? ok(transactionRecord(purchase)) : refuse('This purchase does not exist.', 404)
  },

  'POST v1/services/payment': ({ company, person, body }) => {
    // readOrder throws on a bad order, so nothing is bought and no payment is started.
    const order = readOrder(person, body)
    // Nothing is due for a free product, or when a discount covers the whole price: RM20 off an
    // amount of RM10 is cut to 0, not below.
    if (order.due === 0) return ok({ ...purchaseRecord(buyAtOnce(company.store, order)), skipPayment: 1 })
    // Here the buyer gets no purchase record yet, just the page whose reference links the payment
    // to the later call.
    return ok({ skipPayment: 0, topupurl: `/pages/payments/${startPayment(company.store, order).reference}` })
  },
  'POST v1/services/purchase': ({ company, person, body }) =>
    ok(purchaseRecord(purchaseFor(company.store, person, text(body.referenceId), text(body.productId)))),
  'POST v1/services/redeem': ({ company, person, body }) => {
    // For an unknown id or another person's purchase the search gives undefined, which is passed
    // on as it is, so markAsUsed has to deal with it.
    markAsUsed(company.store.purchases.find((one) => one.person === person && String(one.id) === text(body.id)))
    return ok()
  },
}
