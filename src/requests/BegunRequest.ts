/**
 * What is known of a request that is being filled in. The forms that it goes through, one after the other, share this record
 * and write it down here; so does the screen below, which may open them anew.
 */
export interface BegunRequest {
  /** The draft that it is kept as. */
  id?: number
  /** Where there is no draft, the number of the copy that outlives the application. */
  copyId?: number
  /** Unsure: it was sent, and nobody can say whether it has arrived. */
  request: 'new' | 'unsure' | 'arrived'
}
