export interface Category {
  id: number
  name: string
  picture: string
  /** A picture for the home of the store. */
  banner?: string
  /** Where it leads instead of to its sub-categories: to a web page, or to the mini-app of a partner. */
  opens?: { page: string } | { miniApp: string }
}

export interface SubCategory {
  id: number
  category: Category
  name: string
  picture: string
}

/** Money is in cents, here as everywhere in the store. */
export interface Product {
  id: number
  subCategory: SubCategory
  title: string
  /** One price, or the buyer's choice of an amount. */
  price: number | { from: number; to: number }
  discount?: { percent: number; max?: number } | { off: number }
  /** Credit on an account, a voucher's code, or a code with a PIN, which the buyer marks as used. */
  brings: 'credit' | 'code' | 'pin'
  /** How many there are. Most never run out. */
  stock?: number
  /** For how many days a code can be used. */
  days?: number
  /** Plain text, or text with bold lines and steps. */
  instructions?: string
  isFeatured?: boolean
}

const reloads: Category = { id: 1, name: 'Prepaid Reloads', picture: 'reload', banner: 'banner-reloads' }
const vouchers: Category = { id: 2, name: 'Gift Vouchers', picture: 'gift', banner: 'banner-vouchers' }
const bills: Category = { id: 3, name: 'Bills', picture: 'water' }

export const CATEGORIES: Category[] = [
  reloads,
  vouchers,
  bills,
  { id: 4, name: 'Season Parking', picture: 'parking', opens: { page: '/pages/partners/parking' } },
  { id: 5, name: 'Cinema', picture: 'cinema', opens: { miniApp: 'cinema' } },
]

const helang: SubCategory = { id: 1, category: reloads, name: 'Helang Mobile', picture: 'reload' }
const kancil: SubCategory = { id: 2, category: reloads, name: 'Kancil Talk', picture: 'reload' }
const food: SubCategory = { id: 3, category: vouchers, name: 'Food and Drinks', picture: 'coffee' }
const shopping: SubCategory = { id: 4, category: vouchers, name: 'Shopping', picture: 'basket' }
const water: SubCategory = { id: 5, category: bills, name: 'Water', picture: 'water' }

export const SUB_CATEGORIES: SubCategory[] = [
  helang,
  kancil,
  food,
  shopping,
  water,
  // Nobody has signed a contract yet.
  { id: 6, category: vouchers, name: 'Books', picture: 'gift' },
]

const COFFEE_STEPS = `Valid in all branches.
<b>At the counter</b>
<li>Order your drink.</li>
<li>Tap <b>Use</b> and show the code.</li>
<li>Type the PIN. Branches: https://kopikita.tavlo.example/branches</li>
Enjoy!`

export const PRODUCTS: Product[] = [
  {
    id: 1,
    subCategory: helang,
    title: 'Helang RM10',
    price: 1000,
    discount: { percent: 10 },
    brings: 'credit',
    instructions: 'The reload arrives within 5 minutes. If it does not, see www.helang.tavlo.example/help for advice.',
    isFeatured: true,
  },
  { id: 2, subCategory: helang, title: 'Helang Any Amount', price: { from: 1000, to: 100000 }, brings: 'credit' },
  // The discount is over, but was never taken out.
  { id: 3, subCategory: kancil, title: 'Kancil RM30', price: 3000, discount: { percent: 0 }, brings: 'credit' },
  {
    id: 4,
    subCategory: kancil,
    title: 'Kancil RM50',
    price: 5000,
    discount: { off: 500 },
    brings: 'credit',
    stock: 0,
  },
  {
    id: 5,
    subCategory: food,
    title: 'Kopi Kita Breakfast',
    price: 1500,
    brings: 'pin',
    days: 60,
    instructions: COFFEE_STEPS,
    isFeatured: true,
  },
  {
    id: 6,
    subCategory: food,
    title: 'Dinner for Two',
    price: 12000,
    discount: { off: 2000 },
    brings: 'code',
    stock: 1,
    days: 30,
    instructions: 'Not on public holidays & their eves.',
  },
  { id: 7, subCategory: food, title: 'Free Iced Tea', price: 0, brings: 'code', days: 7 },
  {
    id: 8,
    subCategory: shopping,
    title: 'Pasar Gift Card',
    price: { from: 1000, to: 100000 },
    discount: { percent: 10, max: 500 },
    brings: 'code',
    days: 365,
    isFeatured: true,
  },
  {
    id: 9,
    subCategory: shopping,
    title: 'Groceries, RM20 Off',
    price: { from: 1000, to: 100000 },
    discount: { off: 2000 },
    brings: 'pin',
    days: 90,
  },
  {
    id: 10,
    subCategory: shopping,
    title: 'Pasar RM200',
    price: 20000,
    discount: { percent: 10, max: 500 },
    brings: 'code',
    days: 365,
  },
  { id: 11, subCategory: water, title: 'Water Bill', price: { from: 1000, to: 100000 }, brings: 'credit' },
]
