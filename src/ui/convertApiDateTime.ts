import { timeOf } from './timeOf'

/** A date of the server as a screen writes it; empty when there is none. */
export function convertApiDateTime(value: string | null | undefined, format = 'DD MMM YYYY', language = 'en'): string {
  const time = timeOf(value)
  return time.isValid() ? time.locale(language).format(format) : ''
}
