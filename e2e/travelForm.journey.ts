import { expect, type Locator, type Page } from '@playwright/test'

import { choose } from './choose'
import { chooseDate } from './chooseDate'
import { choosePlace } from './choosePlace'
import { journey } from './journey'
import { openModule } from './openModule'
import { press } from './press'
import { signInAgain } from './signIn'
import { submitInVain } from './submitInVain'

const march = (day: number) => `2031-03-${String(day).padStart(2, '0')}`

async function enterDay(page: Page, field: Locator, day: number) {
  await field.click()
  await chooseDate(page, march(day))
}

async function enterPlace(page: Page, field: Locator, ...place: [text: string, choice?: string]) {
  await field.click()
  await choosePlace(page, ...place)
}

async function submit(page: Page) {
  await press(page, 'Submit Travel Request')
  await press(page, 'Yes')
}

journey('plans a trip over two cities, keeps it as a draft and sends it', async ({ page, company, control }) => {
  const leg = (number: number) => page.getByRole('group', { name: `Travel Leg ${number}` })
  const field = (name: string | RegExp, within: Page | Locator = page) => within.getByRole('button', { name })
  const draft = page.getByRole('button', { name: /^Multi-City.*Saved on/ })

  await openModule(page, 'aina', 'Travel')
  await press(page, 'Submit Travel Request')
  await press(page, 'Multi-City')
  await choose(page, field(/^Region/), 'Sabah and Sarawak')
  await choose(page, field(/^Purpose/), 'Trade fair')
  await choose(page, field(/^Training Code Name/), 'N/A')

  await choose(page, field(/^Select Mode of Transport/, leg(1)), 'Flight')
  await enterPlace(page, field(/^Travel From/, leg(1)), 'kl sen', 'KL Sentral, Kuala Lumpur, Malaysia')
  await enterPlace(page, field(/^Travel To/, leg(1)), 'Our plant in Miri')
  await enterDay(page, field(/^Departure Date/, leg(1)), 1)
  await enterDay(page, field(/^Return Date/, leg(1)), 5)
  await page.getByRole('checkbox', { name: 'Add official dates?' }).click()
  const official = leg(1).getByRole('group', { name: 'Official Dates' })
  await enterDay(page, field(/^Start Date/, official), 1)
  await enterDay(page, field(/^End Date/, official), 3)
  await official.getByRole('link', { name: '+ Add official dates' }).click()
  await enterDay(page, field(/^Start Date/, official).last(), 3)
  await enterDay(page, field(/^End Date/, official).last(), 5)
  await expect(official.getByRole('link')).toBeHidden()
  await page.getByRole('checkbox', { name: 'Accommodation?' }).press(' ')
  await choose(page, field(/^Preferred Hotel/), 'Wisma Pantai')

  await press(page, '+ Add Travel Leg')
  await choose(page, field(/^Select Mode of Transport/, leg(2)), 'Ferry')
  await enterPlace(page, field(/^Travel From/, leg(2)), 'Miri')
  await enterPlace(page, field(/^Travel To/, leg(2)), 'Labuan')
  await enterDay(page, field(/^Departure Date/, leg(2)), 4)
  await press(page, 'Save')
  await press(page, 'Yes')
  await press(page, 'OK')
  await expect(draft).toContainText('KL Sentral, Kuala Lumpur, Malaysia - Labuan')

  await page.reload()
  await signInAgain(page)
  await press(page, 'Travel')
  await press(page, 'Drafts')
  await draft.click()
  // The second leg would leave while the work of the first goes on.
  await submit(page)
  await expect(page.getByText('Dates are invalid in Travel Leg 2')).toBeVisible()
  await press(page, 'OK')
  await enterDay(page, field(/^Departure Date/, leg(2)), 5)

  await submitInVain(page, control, 'POST v1/users/travel/request/create', submit)
  await submit(page)
  await press(page, 'OK')
  await expect(page.getByRole('heading', { name: 'My Requests' })).toBeVisible()
  await press(page, 'Back')
  await press(page, 'Drafts')
  await expect(page.getByRole('main').getByText('Nothing is here yet')).toBeVisible()

  expect(company.travel.trips.at(-1)).toMatchObject({
    type: 2,
    trainingCode: '-',
    legs: [
      {
        from: 'KL Sentral, Kuala Lumpur, Malaysia',
        to: 'Our plant in Miri',
        departure: march(1),
        return: march(5),
        official: [
          { start: march(1), end: march(3) },
          { start: march(3), end: march(5) },
        ],
        hotel: 'Wisma Pantai',
      },
      { to: 'Labuan', departure: march(5), return: '' },
    ],
  })
})
