/** The body of a reply. `status` 200 means that the server did what it was asked. */
export interface ApiResponse<Data = unknown> {
  status?: number
  message?: string
  data?: Data
  pagination?: { has_more?: number }
  [field: string]: unknown
}

/** The store's replies are lists: their first element says what other replies say themselves. */
export const bodyOf = <Reply extends ApiResponse | undefined>(reply: Reply): Reply =>
  Array.isArray(reply) ? reply[0] : reply

export const isText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== ''

/** What the server says to the user, when it says it in words. */
export function wordsOf(body: unknown): string | undefined {
  const { data, message } = Object(body) as ApiResponse
  return [data, message].find(isText)
}
