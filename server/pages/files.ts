/*
 * Serves pictures and documents, each under a route of its own. The folders are listed once, when
 * the module loads, while the content of a file is read again at each call: a changed file shows
 * at once, but a new one needs a restart. Other documents are put together as PDFs on request, and
 * one of these replaces a ready file of the same path, since it comes later in the table.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

import { anyone, Reply, type Routes } from '../routes'
import { contentType } from '../uploads'
import { pdf } from './pdf'

/** Files that are kept ready, by the path under which they are found. */
const FOLDERS = { pictures: 'pictures', files: 'readyFiles' }

/** A phone plays a video only when it gets the piece that it asks for. */
function pieceOf(content: Buffer, type: string, range = ''): Reply {
  // Matches one range with a start: "bytes=100-199" gives "100" and "199", "bytes=100-" leaves
  // `to` empty. Other forms, such as "bytes=-500", leave `from` undefined.
  const [, from, to] = range.match(/^bytes=(\d+)-(\d*)$/) ?? []
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes' }
  // `from` is still text here, so "0" passes the first test and a range from the first byte
  // counts.
  if (!from || Number(from) >= content.length) return new Reply(content, headers)
  // A range includes its last byte, but subarray stops before its end, hence the + 1. It also cuts
  // an end that lies too far, so the header is worked out from the piece itself: "bytes=0-999" of
  // 300 bytes gives "bytes 0-299/300".
  const piece = content.subarray(Number(from), to ? Number(to) + 1 : undefined)
  const place = `bytes ${from}-${Number(from) + piece.length - 1}/${content.length}`
  return new Reply(piece, { ...headers, 'Content-Range': place }, 206)
}

const readyFiles = Object.entries(FOLDERS).flatMap(([path, folder]) =>
  readdirSync(join(__dirname, folder)).map((name): [string, Routes[string]] => [
    `GET pages/${path}/${name}`,
    anyone(({ headers }) => pieceOf(readFileSync(join(__dirname, folder, name)), contentType(name), headers.range)),
  ]),
)

/** Pictures and documents that replies name. Like the real ones they can be read without signing in. */
export const files: Routes = {
  ...Object.fromEntries(readyFiles),
  'GET pages/files/catalogue.pdf': anyone(() =>
    pdf('Product catalogue', [
      'Pineapple tart, box of 20      RM 24.90',
      'Coconut biscuit, tin           RM 18.50',
      'Festive hamper, small          RM 88.00',
      'Festive hamper, large          RM 168.00',
    ]),
  ),
  'GET pages/files/prices.pdf': anyone(() =>
    pdf('Prices 2024/25', [
      'Up to 50 boxes      list price',
      'Up to 200 boxes     10 % off',
      'More                20 % off',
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
