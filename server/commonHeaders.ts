import type { IncomingHttpHeaders } from 'node:http'

import { text } from './routes'

/** What the application says of itself with every call. "User-Agent" is missing, as a browser sends its own. */
const COMMON: Record<string, RegExp> = {
  'content-type': /^application\/json\b/,
  accept: /^application\/json$/,
  source: /^VELMORA_MOBILE_EMPLOYEE_APP$/,
  language: /^en$/,
  'accept-language': /^en$/,
  datatype: /^json$/,
  'app-version': /^(android|ios|web)-\d+(\.\d+)*-231116$/,
  timezone: /\w/,
  timestamp: /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d$/,
}

/** The first of them that a call lacks, or writes in another way. */
export const wrongHeader = (headers: IncomingHttpHeaders): string | undefined =>
  Object.keys(COMMON).find((name) => !COMMON[name]?.test(text(headers[name])))
