import { BLOCKS, type MarkupElement, hasMarkup, type Look, LOOKS, parseMarkup, type Piece } from './markup'

/** Words that look alike and lead to the same page. */
export interface TextRun extends Look {
  text: string
  /** Where a link leads. */
  href?: string
}

type Style = Omit<TextRun, 'text'>

interface Line {
  kind: 'text'
  /** Stands before the first word: a step's number, or a dot. */
  mark?: string
  isHeading?: boolean
  runs: TextRun[]
}

/** What stands below each other. */
export type Block = Line | { kind: 'picture'; src: string; alt: string }

const isAlike = (one: Style, other: Style) =>
  (['bold', 'italic', 'underline', 'strike', 'href'] as const).every((look) => one[look] === other[look])

interface List {
  isNumbered: boolean
  /** Its steps so far. */
  count: number
}

/** Nobody writes so many. Further ones keep their text without its looks. */
const MOST_RUNS = 1000

/** Reads a text with formatting, pictures and web links in it, whoever has written it. */
export function readMarkup(text: string): Block[] {
  const blocks: Block[] = []
  /** Where the next word goes; nothing where it begins a line. */
  let line: Line | undefined
  let runCount = 0
  /** Of steps that no list holds. */
  const noList: List = { isNumbered: true, count: 0 }

  function beginLine(mark?: string): Line {
    line = { kind: 'text', mark, runs: [] }
    blocks.push(line)
    return line
  }

  function endLine() {
    line = undefined
  }

  function write(words: string, style: Style) {
    const { runs } = line ?? beginLine()
    const last = runs.at(-1)
    if (last && (runCount > MOST_RUNS || isAlike(last, style))) {
      last.text += words
    } else {
      runs.push({ text: words, ...style })
      runCount++
    }
  }

  function readWords(data: string, style: Style) {
    const words = data.replace(/\s+/g, ' ')
    // Blanks between elements say nothing at the beginning of a line.
    const shown = line?.runs.length ? words : words.trimStart()
    if (shown) write(shown, style)
  }

  function readBlock({ name, pieces, start }: MarkupElement, style: Style, list: List) {
    if (name === 'li') {
      list.count++
      beginLine(list.isNumbered ? `${list.count}.` : '•')
    }
    if (/^h\d/.test(name)) (line ?? beginLine()).isHeading = true
    const isList = name === 'ul' || name === 'ol'
    read(pieces, style, isList ? { isNumbered: name === 'ol', count: (Number(start) || 1) - 1 } : list)
    endLine()
  }

  function read(pieces: Piece[], style: Style, list: List): void {
    for (const piece of pieces) {
      if (typeof piece === 'string') {
        readWords(piece, style)
        continue
      }
      const { name, href, picture } = piece
      /** A step has only its number yet: what comes next stands beside it. */
      const isStepEmpty = line?.mark !== undefined && line.runs.length === 0
      if (picture) {
        endLine()
        blocks.push({ kind: 'picture', ...picture })
      } else if (name === 'br') {
        if (!isStepEmpty) endLine()
      } else if (BLOCKS.includes(name)) {
        if (!isStepEmpty) endLine()
        readBlock(piece, style, list)
      } else {
        read(piece.pieces, { ...style, ...LOOKS[name], ...(href && { href }) }, list)
        // The cells of a row stand beside each other.
        if (name === 'td' || name === 'th') write(' ', {})
      }
    }
  }

  // Where nothing is marked up, the lines are those of the text.
  read(parseMarkup(hasMarkup(text) ? text : text.replace(/\n/g, '<br>')), {}, noList)
  return blocks.filter((block) => block.kind === 'picture' || block.runs.some((run) => run.text.trim()))
}

function wordsOf({ mark, runs }: Line): string {
  const words = runs.map((run) => run.text).join('')
  return [mark, words.trim()].filter(Boolean).join(' ')
}

/** The words alone, line by line. */
export const readPlainText = (text: string): string =>
  readMarkup(text)
    .flatMap((block) => (block.kind === 'text' ? wordsOf(block) : []))
    .join('\n')
