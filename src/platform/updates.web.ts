import { isDevelopment } from './configuration'
import type { AppUpdate } from './updates'

const DURATION = 3000
const STEPS = 20

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration))

/**
 * A page is always up to date. To try an update in development, its address may end in "?update=optional" or
 * "?update=mandatory"; with "?update=broken" the update fails half-way.
 */
export async function findUpdate(): Promise<AppUpdate | undefined> {
  const page = new URL(location.href)
  const kind = page.searchParams.get('update')
  if (!kind || !isDevelopment) return
  return {
    isMandatory: kind === 'mandatory',
    async install(onProgress) {
      for (let step = 0; step <= STEPS; step++) {
        if (kind === 'broken' && step > STEPS / 2) throw new Error('The update could not be fetched.')
        onProgress(step / STEPS)
        await wait(DURATION / STEPS)
      }
      page.searchParams.delete('update')
      location.replace(page)
    },
  }
}
