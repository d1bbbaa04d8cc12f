/*
 * Pins what becomes of links and first addresses in a web view, with rules built anew for each
 * case from the purpose alone.
 */
import { AppConfig } from '../platform/configuration'
import { pageRules } from './pageRules'

// File endings are looked for anywhere in a web address, so all.pdfs/index goes outside too. That
// comes before the check for https, hence photo.png over http isn't insecure.
it.each([
  ['https://pages.example/rosters', 'load'],
  [`${AppConfig.API_URL}pages/rostering/my-rosters`, 'load'],
  ['about:blank', 'load'],
  ['data:text/html,<p>Hello</p>', 'load'],
  ['https://pages.example/guide.pdf?version=2', 'open outside'],
  ['https://pages.example/all.pdfs/index', 'open outside'],
  ['http://pages.example/photo.png', 'open outside'],
  ['http://pages.example/rosters', 'insecure'],
  ['mailto:hr@pages.example', 'write mail'],
  ['tel:+60312345678', 'unsupported'],
  ['HTTP://pages.example/rosters', 'insecure'],
  ['tel:+60312345678?.pdf', 'unsupported'],
  ['intent://pages.example/guide.pdf', 'load'],
])('decides about a link to %s: %s', (address, fate) => {
  expect(pageRules('reading').fateOf(address)).toBe(fate)
})

// A payment skips the file endings, so its receipt loads inside, but http is still refused.
it.each([
  ['https://bank.example/pay?logo=bank.png', 'load'],
  ['https://bank.example/receipt.pdf', 'load'],
  ['http://bank.example/receipt.pdf', 'insecure'],
])('decides about a payment that leads to %s: %s', (address, fate) => {
  expect(pageRules('payment').fateOf(address)).toBe(fate)
})

// The fourth case needs API_URL to end in a slash: without it, the longer host name would begin
// with API_URL as well.
it.each([
  ['https://pages.example/', true],
  ['HTTPS://Pages.example/', true],
  [AppConfig.API_URL, true],
  [`${AppConfig.API_URL.replace(/\/$/, '')}.attacker.example/`, false],
  ['http://pages.example/', false],
  ['javascript:alert(1)', false],
  ['', false],
])('opens %s first: %s', (address, isAllowed) => {
  expect(pageRules('reading').mayBegin(address)).toBe(isAllowed)
})
