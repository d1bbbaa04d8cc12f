/*
 * Checks that versions compare field by field as numbers, so 2.10.0 beats 2.9.9, and that whatever
 * follows the hyphen is ignored.
 */
import { isOutdated } from './isOutdated'

test.each([
  ['2.9.9-231116', '2.10.0', true],
  ['2.10.0-231116', '2.9.9', false],
  ['2.9.9-231116', '2.9.9', false],
  ['2.9.9-231116', '2.9.9.1', true],
  ['2.9.0-231116', '2.9', false],
  ['3.1.0-231116', '3.1.0-240101', false],
  ['3.1.0-231116', '', false],
])('%s, where the server asks for %s, is outdated: %s', (device, server, outdated) => {
  expect(isOutdated(device, server)).toBe(outdated)
})
