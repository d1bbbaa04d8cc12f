import { BLOCKS, LOOKS, parseMarkup, type Piece } from './markup'

/** What an editor may keep of somebody's text. */
const KEPT = [...BLOCKS, ...Object.keys(LOOKS), 'a', 'tbody', 'thead', 'td', 'th']

const escape = (text: string) =>
  text.replace(/[&<>"]/g, (sign) => ({ '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' })[sign] ?? sign)

function write(piece: Piece): string {
  if (typeof piece === 'string') return escape(piece)
  const { name, pieces, href, picture } = piece
  if (name === 'br') return '<br>'
  if (picture) return `<img src="${escape(picture.src)}" alt="${escape(picture.alt)}">`
  const inner = pieces.map(write).join('')
  if (!KEPT.includes(name)) return inner
  return `<${name}${href ? ` href="${escape(href)}"` : ''}>${inner}</${name}>`
}

/** The same text without anything that would run in an editor. */
export const cleanMarkup = (text: string): string => parseMarkup(text).map(write).join('')
