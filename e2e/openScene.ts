import type { Page } from '@playwright/test'

import type { SceneKey, SceneProps } from '../src/platform/navigation'

interface Fiber {
  return: Fiber | null
  ref?: { getRootState?: object; dispatch: (action: object) => void } | null
}

/** Opens a scene to which no screen leads, by the navigator that React keeps above every element that it has drawn. */
export async function openScene<Key extends SceneKey>(page: Page, scene: Key, props: SceneProps[Key]) {
  await page
    .getByRole('button')
    .last()
    .evaluate(
      (element, params) => {
        let fiber: Fiber | null = Object.entries(element).find(([key]) => key.startsWith('__reactFiber$'))?.[1]
        while (fiber && !fiber.ref?.getRootState) fiber = fiber.return
        fiber?.ref?.dispatch({ type: 'PUSH', payload: { name: 'scene', params } })
      },
      { scene, props },
    )
}
