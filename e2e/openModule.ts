import type { Page } from '@playwright/test'

import { press } from './press'
import { signIn } from './signIn'

/** Lie behind "More" on the main screen. */
const OTHERS = [
  'Documents',
  'Helpdesk',
  'Checklist',
  'Resources',
  'Sales Kit',
  'Store',
  'Spaces',
  'Status Check-in',
  'Insurance',
  'Flexi Benefits',
  'EWA',
] as const
type Module = 'Leave' | 'Expenses' | 'Travel' | 'Workflow' | 'Time Tracker' | 'Address Book' | (typeof OTHERS)[number]

/** Signs in and opens a module from the main screen. */
export async function openModule(page: Page, username: string, module: Module) {
  await page.goto('/')
  await signIn(page, username)
  if (OTHERS.some((other) => other === module)) await press(page, 'More')
  await press(page, module)
}
