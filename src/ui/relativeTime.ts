const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const MONTH = 30.436875 * DAY

/** A unit's name and length, and the highest number up to which a time is told in it. */
const units: [name: string, length: number, highest: number][] = [
  ['second', SECOND, 44],
  ['minute', MINUTE, 44],
  ['hour', HOUR, 21],
  ['day', DAY, 25],
  ['month', MONTH, 10],
  ['year', 12 * MONTH, Infinity],
]

/** Rounded, and in English whatever the language: "3 hours". */
function lengthInWords(duration: number): string {
  for (const [name, length, highest] of units) {
    const count = Math.max(1, Math.round(duration / length))
    if (count <= highest) return `${count} ${name}${count === 1 && name !== 'second' ? '' : 's'}`
  }
  return ''
}

/** How long ago, or how far ahead, a time lies. */
export function relativeTime(time: number, now: number, hideAgo?: boolean): string {
  const words = lengthInWords(Math.abs(now - time))
  if (hideAgo) return words
  return time > now ? `in ${words}` : `${words} ago`
}
