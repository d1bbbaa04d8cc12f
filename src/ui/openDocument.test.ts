/*
 * Checks the name an attachment is given: "Prices v1.2" still gains .pdf, while photo.jpeg keeps
 * its own ending although the extension says jpg.
 */
import { nameOf } from './openDocument'

test.each([
  [{ name: 'Budget', file_extension: 'xls' }, 'Budget.xls'],
  [{ name: 'Prices v1.2', file_extension: 'pdf' }, 'Prices v1.2.pdf'],
  [{ name: 'SCAN.PDF', file_extension: 'pdf' }, 'SCAN.PDF'],
  [{ file_name: 'photo.jpeg', file_extension: 'jpg' }, 'photo.jpeg'],
  [{ file_name: 'clinic.png', name: '7', file_extension: '' }, 'clinic.png'],
  [{ name: '', file_extension: 'png' }, 'File.png'],
])('%j is called %s', (attachment, name) => {
  expect(nameOf(attachment)).toBe(name)
})
