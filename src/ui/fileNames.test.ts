/*
 * Checks the names of files: the ending added for display, the doubled ending taken off, and the
 * last piece kept for saving.
 */
import { attachmentName, processFileName, safeFileName } from './fileNames'

// An ending is added only where the name lacks it; case, and "jpeg" against "jpg", make no
// difference.
test.each([
  [{ name: 'Budget', file_extension: 'xls' }, 'Budget.xls'],
  [{ name: 'Prices v1.2', file_extension: 'pdf' }, 'Prices v1.2.pdf'],
  [{ name: 'SCAN.PDF', file_extension: 'pdf' }, 'SCAN.PDF'],
  [{ file_name: 'photo.jpeg', file_extension: 'jpg' }, 'photo.jpeg'],
  [{ file_name: 'clinic.png', name: '7', file_extension: '' }, 'clinic.png'],
  [{ name: '', file_extension: 'png' }, 'File.png'],
])('%j is called %s', (attachment, name) => {
  expect(attachmentName(attachment)).toBe(name)
})

// Only the last two pieces are compared, so 'a.b.a' stays whole.
it('mends names that a phone has given a second ending', () => {
  expect(['scan.pdf.pdf', 'scan.pdf', 'scan', 'a.b.a', 'pdf.pdf'].map(processFileName)).toEqual([
    'scan.pdf',
    'scan.pdf',
    'scan',
    'a.b.a',
    'pdf',
  ])
})

it('saves a file under the last piece of its name, and refuses a name without one', () => {
  expect(['a.pdf', '../../drafts.db', 'c:\\x\\b.pdf'].map(safeFileName)).toEqual(['a.pdf', 'drafts.db', 'b.pdf'])
  // These leave an empty piece or a dot name after the last slash, which can't name a file.
  for (const name of ['', '.', '..', 'a/', 'a/..']) expect(() => safeFileName(name)).toThrow()
})
