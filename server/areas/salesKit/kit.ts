/**
 * Holds the folders, forms and files of the sales kit as flat lists that point to one another by
 * number. A folder names its parent and a file its folder, so the tree is found by filtering: file
 * 8 lies in folder 5, which lies in 4, which lies in 1. A form hangs on its folder, but is looked
 * up by its own id.
 */
interface LeadsForm {
  id: number
  /** What the button says that opens it. */
  title: string
  /**
   * Names may repeat, as in the form for two cafés, so an answer belongs to its field by position.
   */
  fields: string[]
}

export interface Folder {
  /**
   * Starts at 1. A parent of 0 would be taken for none, and put the folder at the top.
   */
  id: number
  name: string
  /** The folder that holds it. */
  parent?: number
  form?: LeadsForm
}

export interface SalesFile {
  id: number
  /**
   * Must be the id of one of FOLDERS, or no folder will list the file.
   */
  folder: number
  name: string
  /** The name of the file. A video that lies elsewhere has none. */
  file?: string
  address: string
}

export const FOLDERS: Folder[] = [
  {
    id: 1,
    name: 'Festive Season',
    form: { id: 1, title: 'Register a customer', fields: ['Company', 'Contact person', 'Phone number', 'E-mail'] },
  },
  {
    id: 2,
    name: 'Hotels and Cafés',
    form: { id: 2, title: 'Recommend two cafés', fields: ['Café', 'Phone number', 'Café', 'Phone number'] },
  },
  { id: 3, name: 'Trade Fairs' },
  { id: 4, name: 'Hampers', parent: 1 },
  { id: 5, name: 'Corporate Gifts', parent: 4 },
]

/** The application's inbox speaks of the first one. */
export const FILES: SalesFile[] = [
  { id: 1, folder: 1, name: 'Product catalogue', file: 'catalogue.pdf', address: '/pages/files/catalogue.pdf' },
  { id: 2, folder: 1, name: 'Prices 2024/25', file: 'prices.pdf', address: '/pages/files/prices.pdf' },
  { id: 3, folder: 1, name: 'How tarts are made', file: 'plant-tour.mp4', address: '/pages/files/plant-tour.mp4' },
  { id: 4, folder: 1, name: 'Our plant in a minute', address: '/pages/sales-kit/plant-tour' },
  { id: 5, folder: 1, name: 'Order form', file: 'order-form.csv', address: '/pages/files/order-form.csv' },
  { id: 6, folder: 2, name: 'Prices for hotels', file: 'prices.pdf', address: '/pages/files/prices.pdf' },
  { id: 7, folder: 4, name: 'Festive hamper', file: 'hamper.png', address: '/pages/pictures/hamper.png' },
  { id: 8, folder: 5, name: 'Gift ideas', file: 'catalogue.pdf', address: '/pages/files/catalogue.pdf' },
]
