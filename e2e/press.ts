import type { Page } from '@playwright/test'

/** Taps a button, the one on top where several scenes have one of that name. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click()
