import type { Page } from '@playwright/test'

import { press } from './press'
import { signIn } from './signIn'

/** The modules that the main screen shows at once; the others lie behind "More". */
const FIRST = ['Leave', 'Expenses', 'Travel', 'Workflow', 'Time Tracker', 'Address Book'] as const
const OTHERS = ['Documents', 'Helpdesk', 'Checklist', 'Resources', 'Sales Kit'] as const
type Module = (typeof FIRST)[number] | (typeof OTHERS)[number]

/** Signs in and opens a module from the main screen. */
export async function openModule(page: Page, username: string, module: Module) {
  await page.goto('/')
  await signIn(page, username)
  if (OTHERS.some((other) => other === module)) await press(page, 'More')
  await press(page, module)
}
