import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { anyone, Reply, type Routes } from '../routes'
import { pdf } from './pdf'

const PICTURES = join(__dirname, 'pictures')

/** Pictures and documents that replies name. Like the real ones they can be read without signing in. */
export const files: Routes = {
  ...Object.fromEntries(
    readdirSync(PICTURES).map((name) => [
      `GET pages/pictures/${name}`,
      anyone(() => new Reply(readFileSync(join(PICTURES, name)), { 'Content-Type': 'image/png' })),
    ]),
  ),
  'GET pages/files/catalogue.pdf': anyone(() =>
    pdf('Product catalogue', [
      'Pineapple tart, box of 20      RM 24.90',
      'Coconut biscuit, tin           RM 18.50',
      'Festive hamper, small          RM 88.00',
      'Festive hamper, large          RM 168.00',
    ]),
  ),
  'GET pages/files/invoice.pdf': anyone(() =>
    pdf('Invoice', ['Paid with thanks.', 'The amount stands on the receipt.']),
  ),
  'GET pages/files/medical-certificate.pdf': anyone(() =>
    pdf('Medical certificate', [
      'Klinik Sri Cempaka, Petaling Jaya',
      'The patient is unfit for work.',
      'Dr Anita Rozario',
    ]),
  ),
  'GET pages/files/house-rules.pdf': anyone(() =>
    pdf('House rules', ['Wash your hands before you enter the plant.', 'Wear your access card where all can see it.']),
  ),
  'GET pages/files/flight-ticket.pdf': anyone(() =>
    pdf('Flight ticket', ['Out    08:15  Kuala Lumpur', 'Back   19:40', 'One suitcase of up to 20 kg']),
  ),
}
