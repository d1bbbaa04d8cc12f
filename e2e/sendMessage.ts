import { expect } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import type { Company } from '../server/company'
import { personNamed } from '../server/people'

/** A message comes, which may speak of a request such as "leave/1/4", and the user taps it. */
export async function sendMessage(company: Company, username: string, link: string, tapped = true) {
  const news = { module: 'leaves', title: 'Leave', message: 'Have a look', link }
  await expect.poll(() => notify(company, personNamed(company.people, username), news, tapped)).toBe(1)
}
