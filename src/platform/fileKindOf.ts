import { device } from './device'

/** The endings of each kind of file, and what Android's applications call such a file. */
const KINDS = {
  image: {
    bmp: 'image/bmp',
    gif: 'image/gif',
    heic: 'image/heic',
    heif: 'image/heif',
    jpeg: 'image/jpeg',
    jpg: 'image/jpeg',
    png: 'image/png',
    webp: 'image/webp',
  },
  pdf: { pdf: 'application/pdf' },
  web: { aspx: 'text/html', htm: 'text/html', html: 'text/html', jsp: 'text/html', php: 'text/html' },
  text: { txt: 'text/plain' },
  video: { mp4: 'video/mp4' },
  quicktime: { mov: 'video/quicktime' },
  word: {
    doc: 'application/msword',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    rtf: 'application/rtf',
  },
  sheet: {
    csv: 'text/csv',
    xls: 'application/vnd.ms-excel',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  },
  slides: {
    ppt: 'application/vnd.ms-powerpoint',
    pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  },
  mail: { eml: 'message/rfc822', msg: 'application/vnd.ms-outlook' },
}
export type FileKind = keyof typeof KINDS

const TYPES = new Map(
  Object.entries(KINDS).flatMap(([kind, endings]) =>
    Object.entries(endings).map(([ending, mime]) => [ending, { kind: kind as FileKind, mime }]),
  ),
)

/** The ending of a file's name without the dot, in small letters. */
export const extensionOf = (name: string): string => name.split('.').slice(1).at(-1)?.toLowerCase() ?? ''

/** What the file at an address is called; nothing for a site's first page. */
export const fileNameAt = (address: string): string =>
  address
    .replace(/[?#].*/, '')
    .split('/')
    .slice(3)
    .at(-1) ?? ''

/** What a file is, by the ending of its name; nothing for one that the application doesn't know. */
export const fileKindOf = (name: string): FileKind | undefined => TYPES.get(extensionOf(name))?.kind

/**
 * Tells Android's applications what a file is. The system itself knows many more types, but none of a file whose name
 * holds a blank or an accent.
 */
export const mimeTypeOf = (name: string, known?: string | null): string =>
  TYPES.get(extensionOf(name))?.mime || known || 'application/octet-stream'

const PAGES = ['web', 'text', 'video']
const PAGES_ON_IPHONES = [...PAGES, 'quicktime', 'word', 'sheet', 'slides']

export type Viewer = 'pdf' | 'image' | 'web'

/** How the application itself shows files of a kind. A web view saves what it can't show, unasked: it gets nothing else. */
export function viewerOf(kind = ''): Viewer | undefined {
  if (kind === 'pdf' || kind === 'image') return kind
  return (device.platform === 'ios' ? PAGES_ON_IPHONES : PAGES).includes(kind) ? 'web' : undefined
}
