import { expect } from '@playwright/test'

import { notify } from '../server/areas/inbox/notify'
import { personNamed } from '../server/people'
import { save } from './formFields'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'

journey('gets checklists done', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  await openModule(page, 'aina', 'Checklist')
  await press(page, /^Complete your profile/)
  await press(page, 'Emergency contact')
  await page.getByRole('textbox').first().fill('Rahman bin Ali')
  await save(page)
  await expect(page.getByText('Success!')).toBeVisible()
  await press(page, 'OK')
  await press(page, 'Emergency contact Done')
  await expect(page.getByRole('heading', { name: 'My Contacts' })).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Back')
  await expect(page.getByRole('button', { name: /^Complete your profile/ })).toHaveText(/2$/)

  // Another one of the same name is done already.
  await press(page, /^Your first day/)
  await page.getByRole('checkbox', { name: 'Meet your buddy' }).click()
  control.refuse('POST v1/company/checklists/submit-checklist', 'Your first day is over.')
  await save(page)
  await expect(page.getByText('Fail to update')).toBeVisible()
  await press(page, 'OK')
  await save(page)
  await expect(page.getByText('Update Success!')).toBeVisible()
  await press(page, 'OK')
  await expect(page.getByRole('button', { name: /^Your first day/ })).toHaveText(/2$/)

  notify(company, aina, { module: 'checklist', title: '', message: '', link: 'checklist/1/3' }, true)
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2)
})
