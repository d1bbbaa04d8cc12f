import { list, number, type Read, record, text, type ValueOf } from '../api/readers'

/** A file that belongs to a record on the server. */
export const storedAttachment = record({
  /** Where it can be fetched, without a token. */
  file: text,
  /** What it was called when it was uploaded, where the server says so; a profile has `file_name`. */
  name: text,
  file_name: text,
  file_extension: text,
  /** Requests mark a document with the type "DOCUMENT", profile records with the file type 2. */
  type: text,
  file_type: number,
  /** A small copy of a picture. */
  thumbnail: text,
})
export type StoredAttachment = ValueOf<typeof storedAttachment>

/** Some records name a file that isn't there. */
export const storedAttachments: Read<StoredAttachment[]> = (value) =>
  list(storedAttachment)(value).filter(({ file }) => file)
