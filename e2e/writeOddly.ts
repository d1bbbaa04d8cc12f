import type { Page } from '@playwright/test'

type Oddity = (value: unknown) => unknown

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const isDate = (value: unknown) => typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value)

/** What a server may write in place of a value that is meant. */
export const oddities = {
  'no texts': (value) => (typeof value === 'string' ? null : value),
  'no dates': (value) => (isDate(value) ? null : value),
  'no records': (value) => (isRecord(value) ? null : value),
  'no lists': (value) => (Array.isArray(value) ? null : value),
  'numbers for texts': (value) => (typeof value === 'string' && !isDate(value) ? 2024 : value),
  'texts for numbers': (value) => (typeof value === 'number' ? String(value) : value),
} satisfies Record<string, Oddity>

const eachField = (record: object, change: Oddity) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]))

function changed(value: unknown, oddity: Oddity): unknown {
  const odd = oddity(value)
  if (Array.isArray(odd)) return odd.map((item) => changed(item, oddity))
  return isRecord(odd) ? eachField(odd, (field) => changed(field, oddity)) : odd
}

/** The record, or those of a list, stay, so that there is something to show. */
function withOddFields(value: unknown, oddity: Oddity): unknown {
  if (Array.isArray(value)) return value.map((item) => withOddFields(item, oddity))
  return isRecord(value) ? eachField(value, (field) => changed(field, oddity)) : value
}

/** From now on the server writes what its replies bring in another way. */
export async function writeOddly(page: Page, oddity: Oddity) {
  await page.route('**/api/**', async (route) => {
    const response = await route.fetch()
    const body = await response.json()
    const write = (reply: object) => ({ ...reply, data: withOddFields(Object(reply).data, oddity) })
    await route.fulfill({ response, json: Array.isArray(body) ? body.map(write) : write(body) })
  })
}
