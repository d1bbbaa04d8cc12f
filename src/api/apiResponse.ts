import { maybe, number, type Read, record, text, type ValueOf } from './readers'

/** Only the number counts: the text "200" is no success. */
const status: Read<number | undefined> = (value) => (typeof value === 'number' ? value : undefined)

const apiResponse = record({
  /** 200 means that the server did what it was asked. */
  status,
  message: maybe(text),
  pagination: maybe(record({ has_more: number })),
})

/** The body of a reply. */
export interface ApiResponse extends ValueOf<typeof apiResponse> {
  /** Only the store replies so, also when it refuses; anything else is an error that says nothing of what was asked. */
  isInList?: boolean
  [field: string]: unknown
}

/** What has arrived, if it says anything. The first element of a list says what other replies say themselves. */
export function bodyOf(written: unknown): ApiResponse | undefined {
  const isInList = Array.isArray(written)
  const body = maybe(apiResponse)(isInList ? written[0] : written)
  return body && { ...body, isInList }
}

export const isText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== ''

/** What the server says to the user, when it says it in words. */
export const wordsOf = (body: ApiResponse | undefined): string | undefined => [body?.data, body?.message].find(isText)
