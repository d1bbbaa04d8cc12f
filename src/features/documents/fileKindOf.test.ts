/*
 * Checks that the last ending alone decides the kind, in any letter case, and that unknown or
 * absent endings give none.
 */
import { fileKindOf } from './fileKindOf'

test.each([
  ['SCAN.PDF', 'pdf'],
  ['plan.document.pdf', 'pdf'],
  ['photo.pdf.JPeG', 'image'],
  ['welcome.html', undefined],
  ['pdf', undefined],
  ['', undefined],
])('%s is %s', (name, kind) => {
  expect(fileKindOf(name)).toBe(kind)
})
