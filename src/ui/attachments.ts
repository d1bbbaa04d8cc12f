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
