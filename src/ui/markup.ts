import { parseDocument } from 'htmlparser2'

/** A text as its writer has formatted it. */
export interface TextRun {
  text: string
  bold?: boolean
  italic?: boolean
  underline?: boolean
  strike?: boolean
  /** Where a link leads. */
  href?: string
}

/** What stands below each other: lines of text, some with a mark before them, and pictures. */
export type Block =
  { kind: 'text'; mark?: string; isHeading?: boolean; runs: TextRun[] } | { kind: 'picture'; src: string; alt: string }

type Node = ReturnType<typeof parseDocument>['children'][number]
type Style = Omit<TextRun, 'text'>

/** What a browser would run or embed is left out with all that it holds; of other unknown elements the text stays. */
const DROPPED = ['script', 'style', 'iframe', 'object', 'embed', 'noscript', 'template', 'svg', 'math', 'title']
const BLOCKS = ['p', 'div', 'li', 'ul', 'ol', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre', 'tr', 'table']
const STYLES: Partial<Record<string, Style>> = {
  b: { bold: true },
  strong: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underline: true },
  s: { strike: true },
  del: { strike: true },
  strike: { strike: true },
}

const isWebAddress = (address = ''): boolean => /^https?:\/\//i.test(address)

/**
 * Reads what somebody has written in a rich-text field, or a text with a few marks in it. Nothing in it is ever run: only
 * formatting, pictures and web links are taken over. Steps that no list holds are numbered.
 */
export function readMarkup(text: string): Block[] {
  const blocks: Block[] = []
  let line: Extract<Block, { kind: 'text' }> | undefined
  let freeSteps = 0

  function endLine() {
    line = undefined
  }
  function add(run: TextRun) {
    if (!line) blocks.push((line = { kind: 'text', runs: [] }))
    line.runs.push(run)
  }

  function visit(nodes: Node[], style: Style, list?: { count: number; isNumbered: boolean }): void {
    for (const node of nodes) {
      if (node.type === 'text') {
        const words = node.data.replace(/\s+/g, ' ')
        // Blanks between elements say nothing at the beginning of a line.
        if (words.trim() || line) add({ text: line ? words : words.trimStart(), ...style })
        continue
      }
      if (!('children' in node) || !('name' in node) || DROPPED.includes(node.name)) continue
      const { name, attribs, children } = node
      if (name === 'br') endLine()
      else if (name === 'img') {
        if (!isWebAddress(attribs.src)) continue
        endLine()
        blocks.push({ kind: 'picture', src: attribs.src ?? '', alt: attribs.alt ?? '' })
      } else if (BLOCKS.includes(name)) {
        endLine()
        if (name === 'li') {
          const number = list ? ++list.count : ++freeSteps
          blocks.push((line = { kind: 'text', mark: !list || list.isNumbered ? `${number}.` : '•', runs: [] }))
        }
        const isHeading = /^h\d/.test(name)
        if (isHeading) blocks.push((line = { kind: 'text', isHeading, runs: [] }))
        visit(children, style, name === 'ul' || name === 'ol' ? { count: 0, isNumbered: name === 'ol' } : list)
        endLine()
      } else {
        const link = name === 'a' && isWebAddress(attribs.href) ? { href: attribs.href } : {}
        visit(children, { ...style, ...STYLES[name], ...link }, list)
      }
    }
  }

  // Where nothing is marked up, the lines are those of the text.
  const source = /<\/?[a-z]/i.test(text) ? text : text.replace(/\n/g, '<br>')
  visit(parseDocument(source).children, {})
  return blocks.filter((block) => block.kind === 'picture' || block.runs.some((run) => run.text.trim()))
}

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? sign)

function writeRun({ text, bold, italic, underline, strike, href }: TextRun): string {
  const marks = [bold && 'b', italic && 'i', underline && 'u', strike && 's']
  const inner = marks.reduce<string>((html, mark) => (mark ? `<${mark}>${html}</${mark}>` : html), escape(text))
  return href ? `<a href="${escape(href)}">${inner}</a>` : inner
}

/** The same for an editor, without anything that would run there. */
export const writeMarkup = (blocks: Block[]): string =>
  blocks
    .map((block) =>
      block.kind === 'picture'
        ? `<div><img src="${escape(block.src)}" alt="${escape(block.alt)}"></div>`
        : `<div>${block.mark ? `${block.mark} ` : ''}${block.runs.map(writeRun).join('')}</div>`,
    )
    .join('')

/** The words alone, line by line. */
export const writePlain = (blocks: Block[]): string =>
  blocks
    .flatMap((block) =>
      block.kind === 'text'
        ? [
            [
              block.mark,
              block.runs
                .map(({ text }) => text)
                .join('')
                .trim(),
            ]
              .filter(Boolean)
              .join(' '),
          ]
        : [],
    )
    .join('\n')
