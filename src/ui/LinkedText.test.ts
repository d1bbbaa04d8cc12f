/*
 * Checks that texts split into plain pieces at even places and addresses at odd ones, with an
 * empty piece before a leading address.
 */
import { splitAtLinks } from './LinkedText'

test.each([
  ['Nothing to follow here.', ['Nothing to follow here.']],
  ['See www.tavlo.example/help, please', ['See ', 'www.tavlo.example/help', ', please']],
  [
    'HTTPS://a-b.example?x=1&y=[2] or http://c.example.',
    ['', 'HTTPS://a-b.example?x=1&y=[2]', ' or ', 'http://c.example', '.'],
  ],
  ['(http://portal.example/leave)', ['(', 'http://portal.example/leave', ')']],
  ['ftp://files.example and www.', ['ftp://files.example and www.']],
])('%s', (text, pieces) => {
  expect(splitAtLinks(text)).toEqual(pieces)
})

it('takes no time over a long text that only looks like an address', () => {
  const start = Date.now()
  // Puts 60,000 characters after the slash, where a pattern that backtracks badly would take far
  // longer than a second.
  splitAtLinks(`www.a.example/${'a.,'.repeat(20_000)}`)
  expect(Date.now() - start).toBeLessThan(1000)
})
