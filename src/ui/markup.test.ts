/*
 * Runs texts through the markup parser and checks both its readers: the blocks that `readMarkup`
 * makes for the screen, and the HTML that `cleanMarkup` writes for an editor. Blocks are flattened
 * into short lines first, so that a whole text can be compared at a glance.
 */
import { cleanMarkup } from './cleanMarkup'
import { type Block, readMarkup } from './readMarkup'

/**
 * A picture becomes [address], a link <text> and bold *text*, with the list mark in front. A link
 * hides its boldness, and neighbouring bold runs keep their own stars, hence "*the **code*".
 */
const linesOf = (blocks: Block[]) =>
  blocks.map((block) =>
    block.kind === 'picture'
      ? `[${block.src}]`
      : [
          block.mark,
          block.runs.map(({ text, bold, href }) => (href ? `<${text}>` : bold ? `*${text}*` : text)).join(''),
        ]
          .filter(Boolean)
          .join(' '),
  )

// An uncommon tag counts as an element only if the same text closes it: `<code>` stays as words in
// the SMS row, but is markup in the row that has `</code>`.
test.each([
  ['Save 5 & more, if a < b', ['Save 5 & more, if a < b']],
  ['Dial 1\nSay 2', ['Dial 1', 'Say 2']],
  ['<b>Steps</b><li>One</li><li>Two</li>', ['*Steps*', '1. One', '2. Two']],
  [
    'First <b>call</b>. <li>Say <b>the <i>code</i></b> twice</li> Then wait.',
    ['First *call*. ', '1. Say *the **code* twice', 'Then wait.'],
  ],
  [
    '<ul><li>menu</li><li>tents</li></ul><ol><li>one</li></ol><p>coffee &amp; tea<br>cake</p>',
    ['• menu', '• tents', '1. one', 'coffee & tea', 'cake'],
  ],
  [
    '<div onclick="x()">Hi<script>x()</script><a href="javascript:x()"> win</a> <a href="https://a.example">go</a></div><img src="https://b.example/c.png" onerror="x()"><img src="data:x">',
    ['Hi win <go>', '[https://b.example/c.png]'],
  ],
  [
    'Orders <RM50 need none.\nWrite to <help@kopi.example>',
    ['Orders <RM50 need none.', 'Write to <help@kopi.example>'],
  ],
  ['<ol><li><p>one</p></li><li> <p>two</p></li></ol>', ['1. one', '2. two']],
  ['<table><tr><td>Monday</td><td>12</td></tr></table>', ['Monday 12 ']],
  ['<ol start="3"><li><br>one</li><li><h3>two</h3></li></ol>', ['3. one', '4. two']],
  [
    '<!DOCTYPE html><img alt="a < b" src="https://a.example/a.png"><dl><dt>Mon</dt><dd>Office</dd></dl>',
    ['[https://a.example/a.png]', 'Mon', 'Office'],
  ],
  ['Dial *111*<PIN>#\nSMS <code> to 32100', ['Dial *111*<PIN>#', 'SMS <code> to 32100']],
  ['<code>*111#</code> <a href="https://a.example"">Read</a>', ['*111# <Read>']],
  ['<div><br></div><p> &nbsp; </p>', []],
  ['<b>open <li>both', ['*open *', '1. *both*']],
])('reads %s', (text, lines) => {
  expect(linesOf(readMarkup(text))).toEqual(lines)
})

it('reads what is nested deeper than anyone would', () => {
  // Past 50 levels the parser stops descending and keeps the plain text, so the word survives
  // along with the boldness of the outer levels.
  expect(linesOf(readMarkup(`${'<b>'.repeat(5000)}deep`))).toEqual(['*deep*'])
})

it('hands an editor nothing that runs', () => {
  const html = cleanMarkup(
    '<p onload="x()">"1 < 2" <b>&lt;script&gt;</b></p><img src="https://a.example/&quot; onerror=&quot;x()">',
  )
  // Parsing decodes `&quot;` into a real quote, which would end the `src` early unless it were
  // escaped again on writing.
  expect(html).not.toMatch(/<script|" onerror="|onload/)
  // Text that spells a tag has to come out escaped, as it went in.
  expect(html).toContain('<b>&lt;script&gt;</b>')
})
