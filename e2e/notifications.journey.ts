/*
 * Follows notifications from the server to the screen: paging through the inbox, deleting and
 * marking, and push messages that open a record. Messages are made with notify, which returns the
 * number of devices reached, and a message that was tapped is imitated by an address with the
 * message in it. The journeys judge by the screen, by the company's inbox and by the pages that
 * were asked for, so a request too many fails them as well.
 */
import { expect } from '@playwright/test'

import { messageOf, notify } from '../server/areas/inbox/notify'
import type { Control } from '../server/control'
import { PASSWORD, personNamed } from '../server/people'
import { SAMPLE_NEWS } from '../server/areas/inbox/seed'
import { journey } from './journey'
import { scrollTo } from './scrollTo'
import { signIn } from './signIn'

const article = SAMPLE_NEWS.find(({ link }) => link.startsWith('news/'))!

/** The pages of the inbox that were asked for; 100 stands for the number of unread notifications alone. */
const pagesIn = (control: Control) =>
  control.calls.filter(({ path }) => path.endsWith('/notification-lists')).map(({ query }) => query.get('page'))

journey('reads through the inbox, and nothing is skipped when a page fails', async ({ page, company, control }) => {
  const own = () => company.inbox.filter(({ person }) => person.username === 'aina')
  // A title of its own, so that the text finds exactly this notification.
  own()[0]!.title = 'Only once'
  await page.goto('/')
  await signIn(page, 'aina')
  const unread = own().filter(({ isRead }) => !isRead).length
  await page.getByRole('tab', { name: `Notifications ${unread}` }).click()
  await expect(page.getByText('Only once')).toBeVisible()

  // Both are held so that the steps between them can be seen: first the deletion under way, then
  // the list being read again.
  const reload = control.hold('GET v1/inbox-notification/notification-lists')
  const deletion = control.hold('POST v1/inbox-notification/delete/:id')
  const choice = page.getByRole('menuitem', { name: 'Delete this notification' })
  // The second time while the first is under way.
  for (const key of [' ', 'Enter']) {
    await page.getByRole('button', { name: 'Options, Only once' }).press('Enter')
    await choice.press(key)
    await expect(choice).toBeHidden()
    await deletion.arrived
  }
  deletion.release()
  await reload.arrived
  // Gone as soon as the deletion is confirmed, while the new list is still held back.
  await expect(page.getByText('Only once')).toBeHidden()
  reload.release()
  // Two attempts, by the space bar and by Enter, have led to a single request.
  expect(control.calls.filter(({ path }) => path.includes('/delete/'))).toHaveLength(1)

  control.refuse('GET v1/inbox-notification/notification-lists', 'Not now')
  await scrollTo(page, page.getByText('Not now'))
  await page.getByRole('button', { name: 'Try again' }).click()
  await scrollTo(page, page.getByText("That's everything"))
  // The next page has moved since the deletion, and is read together with the first.
  const pages = pagesIn(control).filter((number) => number !== '100')
  // Sorted, because requests made together may arrive in either order. What counts is how often
  // each page was read.
  expect(pages.sort()).toEqual(['1', '1', '1', '2', '2', '3'])

  await page.mouse.wheel(0, -500)
  // The exact name picks the menu of the whole inbox; those of single notifications go on with a
  // title, as in "Options, Only once".
  await page.getByRole('button', { name: 'Options', exact: true }).click()
  await page.getByRole('menuitem', { name: 'Mark all as read' }).click()
  await expect(page.getByRole('tab', { name: 'Notifications', exact: true })).toBeVisible()
  expect(own().every(({ isRead }) => isRead)).toBe(true)

  // The second tap opens nothing of what lies below the message.
  const close = page.getByRole('button', { name: 'Close', exact: true })
  await close.dblclick()
  await expect(close).toBeHidden()
  await expect(page.getByRole('tab', { name: 'Notifications', exact: true })).toBeVisible()
})

journey('opens what a push message speaks of, after signing in again if need be', async ({ page, company }) => {
  const aina = personNamed(company.people, 'aina')
  const record = page.getByRole('heading', { name: article.title })
  const decided = { module: 'leaves', title: 'Leave', message: 'Approved', link: 'leave/1/4' }
  notify(company, aina, decided)
  // The message travels as JSON in the address, and has to be encoded to survive there.
  await page.goto(`/?message=${encodeURIComponent(JSON.stringify(messageOf(decided)))}`)
  // The application has taken it up.
  await expect(page).toHaveURL('/')
  await signIn(page, 'aina')
  await expect(page.getByRole('heading', { name: 'Leave Summary' })).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  const inbox = page.getByRole('tab', { name: /Notifications \d+/ })
  await inbox.click()
  // On the tab and beside it.
  for (const title of ['On the tab', 'Beside it']) {
    // Polls until the message reaches one device, as the page may not be registered yet right
    // after signing in.
    await expect.poll(() => notify(company, aina, { ...SAMPLE_NEWS[0]!, title })).toBe(1)
    await inbox.click()
    await expect(page.getByText(title, { exact: true })).toBeVisible()
    // Leaves the inbox, so that the second message arrives while another tab is open.
    await page.getByRole('tab', { name: 'Home' }).click()
  }

  // With the last argument the message counts as tapped: the record opens without a further step.
  notify(company, aina, article, true)
  await expect(record).toBeVisible()
  // New messages are put at the front of the inbox, so the first is the one just sent.
  await expect.poll(() => company.inbox[0]?.isRead).toBe(true)

  await page.reload()
  await expect(page.getByText('Welcome Back')).toBeVisible()
  await expect.poll(() => notify(company, aina, article, true)).toBe(1)
  await page.getByTestId('relogin_password_input').fill(PASSWORD)
  // The tap came before the sign-in. A password that is typed but not sent must not show the
  // record yet.
  await expect(record).toBeHidden()
  await page.getByTestId('relogin_submit_button').click()
  await expect(record).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
})

journey(
  'opens nothing but what the inbox itself holds, whatever a message says',
  async ({ page, company, control }) => {
    const aina = personNamed(company.people, 'aina')
    // Has the link of a real article but a title and a target of its own, neither of which may be
    // used.
    const forged = {
      ...article,
      title: 'Session expired',
      info: { url: '/pages/feedback', display_name: 'Sign in again' },
    }
    const open = () => page.goto(`/?message=${encodeURIComponent(JSON.stringify(messageOf(forged)))}`)
    notify(company, aina, article)
    await open()
    await signIn(page, 'aina')
    // The heading is the one the inbox holds, not "Session expired".
    await expect(page.getByRole('heading', { name: article.title })).toBeVisible()

    await open()
    await page.getByTestId('relogin_password_input').fill(PASSWORD)
    // Only the first page says what the message is about.
    control.refuse('GET v1/inbox-notification/notification-lists', 'Not now')
    // Refused a second time, so that trying again doesn't help either. With nothing to confirm the
    // message, the inbox is shown instead.
    control.refuse('GET v1/inbox-notification/notification-lists', 'Not now')
    await page.getByTestId('relogin_submit_button').click()
    await expect(page.getByRole('heading', { name: 'Notifications' })).toBeVisible()
  },
)

journey('keeps a long inbox as it is when one message changes or arrives', async ({ page, company, control }) => {
  const aina = personNamed(company.people, 'aina')
  // A busy browser never finds an idle moment.
  await page.addInitScript(() => (window.requestIdleCallback = () => 1))
  await page.goto('/')
  await signIn(page, 'aina')
  await page.getByRole('tab', { name: /Notifications/ }).click()
  const menus = page.getByRole('button', { name: 'Options' })
  // The first menu belongs to the inbox itself, so a second one means that notifications are
  // there.
  await expect(menus.nth(1)).toBeVisible()
  await scrollTo(page, page.getByText("That's everything"))

  let before = pagesIn(control).length
  await menus.last().click()
  await page.getByRole('menuitem', { name: /Mark as/ }).click()
  await expect(page.getByRole('status').getByText(/Notification marked as/)).toBeVisible()
  // Marking one message asks for the number of unread ones alone and reads no page again.
  await expect.poll(() => pagesIn(control).slice(before)).toEqual(['100'])

  before = pagesIn(control).length
  await expect.poll(() => notify(company, aina, { ...article, title: 'Fresh' })).toBe(1)
  // A new message moves the others along, so the three pages are read again. The order is that of
  // text, where "100" comes before "2".
  await expect.poll(() => pagesIn(control).slice(before).sort()).toEqual(['1', '100', '2', '3'])
  // The reader is still at the end of the list after the reload.
  await expect(page.getByText("That's everything")).toBeInViewport()
})
