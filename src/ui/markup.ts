import { textContent } from 'domutils'
import { parseDocument } from 'htmlparser2'

/**
 * A piece of a text that somebody else has written: words, or an element with more pieces in it. Nothing that a browser
 * would run is left, and no address but those of pictures and web pages.
 */
export type Piece = string | MarkupElement

export interface MarkupElement {
  /** Such as "li". */
  name: string
  pieces: Piece[]
  /** The web page to which a link leads. */
  href?: string
  picture?: { src: string; alt: string }
  /** The number with which a list begins. */
  start?: string
}

/** What a browser would run or embed is left out with all that it holds; of other unknown elements the text stays. */
const DROPPED = ['script', 'style', 'iframe', 'object', 'embed', 'noscript', 'template', 'svg', 'math', 'title']

/** Begin a line of their own. */
export const BLOCKS = [
  ...['p', 'div', 'li', 'ul', 'ol', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'blockquote', 'pre', 'tr', 'table', 'hr'],
  ...['section', 'article', 'header', 'footer', 'main', 'aside', 'nav', 'address', 'dl', 'dt', 'dd', 'figcaption'],
]

export interface Look {
  bold?: boolean
  italic?: boolean
  underline?: boolean
  strike?: boolean
}

/** How the text in an element looks. */
export const LOOKS: Partial<Record<string, Look>> = {
  b: { bold: true },
  strong: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underline: true },
  s: { strike: true },
  del: { strike: true },
  strike: { strike: true },
}

/** Always taken for elements. Others are only where they are closed: "Dial *111*<PIN>#" names what has to be put in. */
const COMMON = [...BLOCKS, ...DROPPED, ...Object.keys(LOOKS), 'a', 'br', 'img', 'span', 'font', 'small', 'td', 'th']

/** A tag with its name, or "<" alone, unless a comment or the like begins there. */
const TAG = /<\/?([a-z][a-z0-9:-]*)(?:\s(?:(?:"[^"]*"|'[^']*'|[^<>"'])*|[^<>]*))?\/?>|<(?!!--|!doctype|\?xml)/gi

/** What looks like a tag but isn't closed, or is none, is text: "below <RM50", "<help@shop.example>". */
function quoteText(text: string): string {
  const source = text.includes('<![CDATA[') ? text.replace(/<!\[CDATA\[|\]\]>/g, '') : text
  const closed = new Set(source.match(/<\/[a-z][a-z0-9:-]*/gi)?.map((tag) => tag.slice(2).toLowerCase()))
  return source.replace(TAG, (tag, name?: string) => {
    const element = name?.toLowerCase()
    return element && (COMMON.includes(element) || closed.has(element)) ? tag : `&lt;${tag.slice(1)}`
  })
}

/** Whether a text is marked up at all. */
export const hasMarkup = (text: string): boolean => /<\/?[a-z]/i.test(quoteText(text))

const isWebAddress = (address = ''): boolean => /^https?:\/\//i.test(address)

/** On the web, or within the text, as an editor keeps what was pasted. */
const isPicture = (address = ''): boolean =>
  isWebAddress(address) || /^data:image\/(png|jpe?g|gif|webp);base64,/i.test(address)

/** Nobody nests so deep. What does keeps its text. */
const DEEPEST = 50

function piecesOf(nodes: ReturnType<typeof parseDocument>['children'], depth: number): Piece[] {
  return nodes.flatMap((node): Piece[] => {
    if (node.type === 'text') return [node.data]
    if (!('children' in node) || !('name' in node) || DROPPED.includes(node.name)) return []
    const { name, attribs } = node
    const { href, src = '', alt = '', start } = attribs
    return [
      {
        name,
        pieces: depth < DEEPEST ? piecesOf(node.children, depth + 1) : [textContent(node)],
        href: name === 'a' && isWebAddress(href) ? href : undefined,
        picture: name === 'img' && isPicture(src) ? { src, alt } : undefined,
        start,
      },
    ]
  })
}

/** Takes apart what somebody has written in a rich-text field, or a text with a few marks in it. */
export const parseMarkup = (text: string): Piece[] => piecesOf(parseDocument(quoteText(text)).children, 0)
