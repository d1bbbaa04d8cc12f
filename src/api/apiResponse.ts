import { asItCame, maybe, number, type Read, record, text, type ValueOf } from './readers'

/** Only the number counts: the text "200" is no success. */
const status: Read<number | undefined> = (value) => (typeof value === 'number' ? value : undefined)

const apiResponse = record({
  /** 200 means that the server did what it was asked. */
  status,
  data: asItCame,
  message: maybe(text),
  pagination: maybe(record({ has_more: number })),
})

/** The field in which a refusal tells the user why. */
export type ReasonIn = 'message' | 'data'

/** The body of a reply. */
export interface ApiResponse extends ValueOf<typeof apiResponse> {
  /** What the server says to the user, when it says it in words. */
  words?: string
  /**
   * The body came as a list. Only the store replies so, also when it refuses: any other answer of the store is an error
   * that says nothing of what was asked.
   */
  isInList?: boolean
  [field: string]: unknown
}

/**
 * Reads the body of a reply; nothing comes of one that says nothing. Some replies are a list, whose first element holds
 * what others say themselves.
 */
export function bodyOf(written: unknown, reasonIn?: ReasonIn): ApiResponse | undefined {
  const isInList = Array.isArray(written)
  const body = maybe(apiResponse)(isInList ? written[0] : written)
  if (!body) return undefined
  // A success speaks in `data`, too. Where that holds no text for the user, `message` may do so.
  const speaksInData = body.status === 200 || reasonIn === 'data'
  return { ...body, isInList, words: [speaksInData && body.data, body.message].find(isText) }
}

export const isText = (value: unknown): value is string => typeof value === 'string' && value.trim() !== ''
