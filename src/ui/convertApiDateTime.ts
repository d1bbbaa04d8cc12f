import dayjs from 'dayjs'

/** A date of the server, which comes in local time, as a screen writes it; empty when there is none. */
export function convertApiDateTime(value: string | null | undefined, format = 'DD MMM YYYY'): string {
  const time = dayjs(value ?? NaN)
  return time.isValid() ? time.format(format) : ''
}
