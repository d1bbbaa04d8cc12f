import { Text } from 'domhandler'
import { textContent } from 'domutils'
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
const BLOCKS = [
  ...['p', 'div', 'li', 'ul', 'ol', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre', 'tr', 'table', 'hr'],
  ...['section', 'article', 'header', 'footer', 'main', 'aside', 'nav', 'address', 'dl', 'dt', 'dd', 'figcaption'],
]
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

/** On the web, or within the text, as an editor keeps what was pasted. */
const isPicture = (address = ''): boolean =>
  isWebAddress(address) || /^data:image\/(png|jpe?g|gif|webp);base64,/i.test(address)

/** Always taken for elements. Others are only where they are closed: "Dial *111*<PIN>#" names what has to be put in. */
const COMMON = [...BLOCKS, ...DROPPED, ...Object.keys(STYLES), 'a', 'br', 'img', 'span', 'font', 'small', 'td', 'th']

const TAG = /<\/?([a-z][a-z0-9:-]*)(?:\s(?:(?:"[^"]*"|'[^']*'|[^<>"'])*|[^<>]*))?\/?>|<(?!!--|!doctype|\?xml)/gi

/** What looks like a tag but isn't closed, or is none, is text: "below <RM50", "<help@shop.example>". */
function quoted(text: string): string {
  const source = text.includes('<![CDATA[') ? text.replace(/<!\[CDATA\[|\]\]>/g, '') : text
  const closed = new Set(source.match(/<\/[a-z][a-z0-9:-]*/gi)?.map((tag) => tag.slice(2).toLowerCase()))
  return source.replace(TAG, (tag, name?: string) => {
    const element = name?.toLowerCase()
    return element && (COMMON.includes(element) || closed.has(element)) ? tag : `&lt;${tag.slice(1)}`
  })
}

const parse = (text: string): Node[] => parseDocument(quoted(text)).children

/** Nobody writes so many. Deeper ones, or more, keep their text without its looks. */
const DEEPEST = 50
const MOST_RUNS = 1000

const isAlike = (one: TextRun, other: TextRun) =>
  (['bold', 'italic', 'underline', 'strike', 'href'] as const).every((look) => one[look] === other[look])

/**
 * Reads what somebody has written in a rich-text field, or a text with a few marks in it. Nothing in it is ever run: only
 * formatting, pictures and web links are taken over. Steps that no list holds are numbered.
 */
export function readMarkup(text: string): Block[] {
  const blocks: Block[] = []
  let line: Extract<Block, { kind: 'text' }> | undefined
  let freeSteps = 0
  let count = 0

  function endLine() {
    line = undefined
  }
  function add(run: TextRun) {
    if (!line) blocks.push((line = { kind: 'text', runs: [] }))
    const last = line.runs.at(-1)
    if (last && (count > MOST_RUNS || isAlike(last, run))) last.text += run.text
    else {
      line.runs.push(run)
      count++
    }
  }

  function visit(nodes: Node[], style: Style, depth: number, list?: { count: number; isNumbered: boolean }): void {
    for (const node of nodes) {
      if (node.type === 'text') {
        const words = node.data.replace(/\s+/g, ' ')
        // Blanks between elements say nothing at the beginning of a line.
        const isBegun = Boolean(line?.runs.length)
        if (words.trim() || isBegun) add({ text: isBegun ? words : words.trimStart(), ...style })
        continue
      }
      if (!('children' in node) || !('name' in node) || DROPPED.includes(node.name)) continue
      const { name, attribs } = node
      const children = depth < DEEPEST ? node.children : [new Text(textContent(node))]
      const isMarked = Boolean(line?.mark) && line?.runs.length === 0
      if (name === 'br') {
        if (!isMarked) endLine()
      } else if (name === 'img') {
        if (!isPicture(attribs.src)) continue
        endLine()
        blocks.push({ kind: 'picture', src: attribs.src ?? '', alt: attribs.alt ?? '' })
      } else if (BLOCKS.includes(name)) {
        // The first paragraph of a step stands beside its number.
        if (!isMarked || name === 'li') endLine()
        if (name === 'li') {
          const number = list ? ++list.count : ++freeSteps
          blocks.push((line = { kind: 'text', mark: !list || list.isNumbered ? `${number}.` : '•', runs: [] }))
        }
        const isHeading = /^h\d/.test(name)
        if (isHeading && line) line.isHeading = true
        else if (isHeading) blocks.push((line = { kind: 'text', isHeading, runs: [] }))
        visit(
          children,
          style,
          depth + 1,
          name === 'ul' || name === 'ol'
            ? { count: (Number(attribs.start) || 1) - 1, isNumbered: name === 'ol' }
            : list,
        )
        endLine()
      } else {
        const link = name === 'a' && isWebAddress(attribs.href) ? { href: attribs.href } : {}
        visit(children, { ...style, ...STYLES[name], ...link }, depth + 1, list)
        // The cells of a row stand beside each other.
        if (name === 'td' || name === 'th') add({ text: ' ' })
      }
    }
  }

  // Where nothing is marked up, the lines are those of the text.
  const source = /<\/?[a-z]/i.test(quoted(text)) ? text : text.replace(/\n/g, '<br>')
  visit(parse(source), {}, 0)
  return blocks.filter((block) => block.kind === 'picture' || block.runs.some((run) => run.text.trim()))
}

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? sign)

/** What an editor may keep of somebody's text. */
const KEPT = [...BLOCKS, ...Object.keys(STYLES), 'br', 'a', 'img', 'tbody', 'thead', 'td', 'th']

/** The same text without anything that would run in an editor. */
export function cleanMarkup(text: string): string {
  const write = (nodes: Node[], depth: number): string => nodes.map((node) => writeNode(node, depth)).join('')

  function writeNode(node: Node, depth: number): string {
    if (node.type === 'text') return escape(node.data)
    if (!('children' in node) || !('name' in node) || DROPPED.includes(node.name)) return ''
    const { name, attribs } = node
    if (name === 'br') return '<br>'
    if (name === 'img') {
      return isPicture(attribs.src) ? `<img src="${escape(attribs.src ?? '')}" alt="${escape(attribs.alt ?? '')}">` : ''
    }
    const inner = depth < DEEPEST ? write(node.children, depth + 1) : escape(textContent(node))
    if (!KEPT.includes(name)) return inner
    const href = name === 'a' && isWebAddress(attribs.href) ? ` href="${escape(attribs.href ?? '')}"` : ''
    return `<${name}${href}>${inner}</${name}>`
  }

  return write(parse(text), 0)
}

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
