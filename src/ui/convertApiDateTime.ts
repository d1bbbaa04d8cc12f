import { timeOf } from './timeOf'

/**
 * A date of the server; empty when there is none. Lists and ranges of dates have the English names of the months in every
 * language. Elsewhere `writeInWords` follows the application's.
 */
export function convertApiDateTime(value: string | null | undefined, format = 'DD MMM YYYY', language = 'en'): string {
  const time = timeOf(value)
  return time.isValid() ? time.locale(language).format(format) : ''
}
