/** A file that the user attaches to a form. Requests carry `content` and `name`. */
export interface PickedAttachment {
  /** Where the picked file lies; empty in a draft, which has only the content. */
  uri: string
  /** A picture's own type, such as "image/jpeg"; "attachment" for any other file. */
  file_type: string
  /** The whole file as base64. */
  content: string
  name: string
  /** In bytes. */
  file_size: number
}

const LARGEST = 15_000_000

/** The server takes no more than 15 MB with one request. */
export const areTooLarge = (files: { file_size: number }[]): boolean =>
  files.reduce((total, file) => total + file.file_size, 0) > LARGEST

/** Some phones repeat the ending of a picked file: "scan.pdf.pdf". */
export function processFileName(name: string): string {
  const [last, before] = name.split('.').reverse()
  return before !== undefined && last === before ? name.slice(0, -1 - last.length) : name
}

/** What turns the direction of a text, and could hide the ending of a name, or isn't written at all. */
const HIDDEN = /[\u0000-\u001f\u200e\u200f\u202a-\u202e\u2066-\u2069]/g

export const plainName = (name: string): string => name.replace(HIDDEN, '')
