/*
 * Walks through what users do, from signing in to paying and logging out, on a phone whose
 * application talks to a server in the same test. Steps go through `Phone`, which waits for each
 * view before it acts, so the order of the presses is the path through the scenes. Results are
 * checked on the screen, in the company's records on the server, or in the device's storage and
 * noted native calls.
 */
import { expect } from '@playwright/test'

import { onPhone } from './onPhone'
import type { Phone } from './Phone'

/**
 * A string must equal the whole name of a view, while a pattern may match a part; the last entry
 * is known by how it begins.
 */
const openClaim = (phone: Phone) => phone.press('Expenses', 'Submit Expense', /^Client Meals/)

onPhone('signs in with biometrics after ten minutes away and after a restart', async ({ phone }) => {
  await phone.signIn('aina')
  await phone.open('AppSettingsContainer')
  await phone.press('Use Biometrics to authenticate')
  // Nine minutes stay below the limit of ten, and eleven go beyond it. `leave` puts the clock
  // ahead only for the return, so the two absences don't add up.
  await phone.leave(9)
  await phone.see('Use Biometrics')

  await phone.leave(11)
  // The first attempt is refused, and the button must still be there for the second.
  phone.device.isRecognised = false
  await phone.press('relogin_biometrics_button')
  phone.device.isRecognised = true
  await phone.press('relogin_biometrics_button')
  await phone.see('Hey Aina')

  // This manifest doesn't call the update mandatory, so the question can be answered with "No,
  // thanks".
  phone.device.update = { isAvailable: true, manifestString: '{}' }
  await phone.start()
  await phone.press('No, thanks', 'relogin_biometrics_button', 'Leave')
})

onPhone('opens what a push message is about, also while closed or locked', async ({ phone }) => {
  await phone.signIn('farid')
  await phone.leave(1)
  await phone.tapMessage('leave/3/504')
  await phone.see('Leave Summary')

  // `start` ends the running application first. The new one has to fetch the message itself and
  // keep it until the password is given.
  await phone.tapMessage('travel/3/503', { isClosed: true })
  await phone.signInAgain()
  await phone.see('Travel Summary')

  // Now the application runs but is locked, so the message must wait behind the sign-in.
  await phone.leave(11)
  await phone.tapMessage('leave/3/504')
  await phone.signInAgain()
  await phone.see('Leave Summary')
})

onPhone('marks all notifications as read from their menu', async ({ phone }) => {
  await phone.signIn('farid')
  // The second visit to the menu is the check: it fails unless the menu then offers to mark them
  // as unread.
  await phone.press(/^Notifications/, 'Options', 'Mark all as read', 'Options', 'Mark all as unread')
})

onPhone('claims an expense with photos and a file', async ({ phone, company }) => {
  await phone.signIn('aina')
  await openClaim(phone)
  await phone.press('Receipt Date', phone.platform === 'ios' ? 'Confirm' : 'OK')
  await phone.type('Enter Receipt Number', 'R-1')
  await phone.type('Enter merchant Name', 'Kedai Kopi')
  // Without its first letter the pattern fits both "Amount" and "amount".
  await phone.type(/mount/, '12.50')
  await phone.type(/escription/, 'Lunch with a supplier')
  for (const source of ['Choose From Library', 'Take Photo', 'Select Files'])
    await phone.press('Upload Attachment', source)
  // From here on the picker reports 20 MB. That file must be turned down, with an "OK" to press,
  // so the claim below still has three attachments.
  phone.device.pickedSize = 20_000_000
  await phone.press('Upload Attachment', 'Select Files', 'OK')
  await phone.press('Submit Claim', 'Yes')
  await phone.see('submitted')

  const [expense] = company.expenses.claims.at(-1)!.expenses
  // An array must match in length too, so the three empty objects demand exactly three
  // attachments, whatever is in them.
  expect(expense).toMatchObject({ merchantName: 'Kedai Kopi', attachments: [{}, {}, {}] })
  await phone.called('Asset.create')
})

onPhone('reads, downloads and shares a PDF and a picture', async ({ phone }) => {
  await phone.signIn('aina')
  await phone.press('More', 'Documents', /Guides/)
  for (const [document, file] of [
    ['Medical Card Guide', 'medical-card.pdf'],
    ['Evacuation Plan', 'evacuation-plan.png'],
  ] as const) {
    await phone.press(document, 'Download')
    // The file's name must be among the arguments of the call. Calls of the first round are still
    // in the list, and the name keeps them from passing for the second.
    await phone.called(phone.platform === 'ios' ? 'ActionSheetManager.' : 'ExpoSharing.', file)
    await phone.press('Back')
  }
})

onPhone('clocks in at the office, once the phone may tell where it is', async ({ phone, company }) => {
  phone.device.isLocated = false
  await phone.signIn('aina')
  await phone.press('Time Tracker', 'Clock In', 'Clock In')
  // Android says each time why it would ask again.
  if (phone.platform === 'android') await phone.press('Cancel')
  await phone.press('Head office')
  if (phone.platform === 'android') await phone.press('Cancel')
  await phone.see('Not in range!')

  // The position was the same all along; only the permission changes, and "Retry" has to ask for
  // it anew.
  phone.device.isLocated = true
  await phone.press('Retry')
  await phone.see('Clocked In')
  expect(company.timeTracking.sessions.at(-1)).toMatchObject({
    team: { name: 'Head office' },
    place: { latitude: '3.1' },
  })
})

onPhone("pays on a bank's page", async ({ phone, company }) => {
  await phone.signIn('aina')
  await phone.open('StoreCategoryContainer')
  await phone.press(/Prepaid Reloads/, /Helang Mobile/, /Helang RM10/)
  await phone.type('Enter your Account / Phone Number', '+60123171592')
  await phone.press(/^Pay now/, 'Confirm', /^Credit Card/)

  // Waits until the web view is drawn, then takes the address it was given.
  const page = (await phone.native('RNCWebView')).props.newSource?.uri ?? ''
  // The web view is only a drawn node and runs no page, so the test pays in the bank's place and
  // then sends the page's message by `hear`.
  await fetch(page, { method: 'POST' })
  // The reference is the last part of the page's path: "42" for a path that ends in "/42".
  await phone.hear({ status: 200, referenceId: page.split('/').at(-1) })
  await phone.see('Payment Successful')
  expect(company.store.payments.at(-1)).toMatchObject({ isPaid: true })
})

onPhone('finds a draft after a restart', async ({ phone }) => {
  await phone.signIn('aina')
  await openClaim(phone)
  await phone.type('Enter merchant Name', 'Kedai Kopi')
  await phone.press('Save', 'Yes')
  await phone.see('saved draft')

  // Ends the application but leaves the device's storage and databases, where the draft has to be
  // found.
  await phone.start()
  await phone.signInAgain()
  await phone.press('Expenses', 'Drafts', /^Client Meals/)
  await phone.see('Kedai Kopi')
})

onPhone('says that there is no connection, and goes on when there is one', async ({ phone }) => {
  await phone.signIn('aina')
  await phone.connect(false)
  await phone.see('No Internet Connection')
  await phone.connect(true)
  await phone.see('Hey Aina')
})

onPhone("goes back with Android's button", async ({ phone, platform }) => {
  onPhone.skip(platform === 'ios', 'An iPhone has none.')
  await phone.signIn('aina')
  await openClaim(phone)
  await phone.press('Upload Attachment')
  // Closes only the choice of sources. Typing in the form afterwards shows that the form itself
  // stayed open.
  await phone.back()
  await phone.type('Enter merchant Name', 'Kedai Kopi')
  // The form now holds unsaved text, so going back asks first: "No" keeps the text, and "Yes"
  // below leaves the form.
  await phone.back()
  await phone.press('No')
  await phone.see('Kedai Kopi')
  await phone.back()
  await phone.press('Yes')
  await phone.see('Select Expense Type')
  await phone.back()
  await phone.see('Manage Expenses')
  await phone.back()
  await phone.see('Hey Aina')
  await phone.back()
  // On the main screen nothing is left to go back to, and the application must hand the press to
  // Android.
  await phone.called('DeviceEventManager.invokeDefaultBackPressHandler')
})

onPhone('logs out and leaves nothing behind', async ({ phone }) => {
  await phone.signIn('aina')
  await phone.open('AppSettingsContainer')
  await phone.press('Use Biometrics to authenticate')
  await phone.press('Back', 'More', 'Documents', /Guides/, 'Medical Card Guide', 'Download')
  const { storage, keychain, biometricKeys, files } = phone.device
  // Each store must hold something before the logout, or finding it empty afterwards would prove
  // nothing.
  for (const kept of [keychain, biometricKeys, files]) expect(kept.size).toBeGreaterThan(0)

  await phone.press('Back', 'Back', 'Back', /enu/, 'Log out', 'Yes')
  await phone.see('Log in with Microsoft')
  // Comparing the keys instead of the size makes a failure name what was left behind.
  for (const kept of [keychain, biometricKeys, files]) expect([...kept.keys()]).toEqual([])
  // Sorted, since a Map keeps its keys in the order they were added. Just these two may outlast a
  // logout.
  expect([...storage.keys()].sort()).toEqual(['last_username', 'push_token'])
  await phone.called('Networking.clearCookies')
})

onPhone('signs in at a company with its own logo', async ({ phone }) => {
  await phone.signIn('lina')
  // The quote after the colon asks for a text: a logo of null would be written without it.
  expect(phone.device.storage.get('custom_design')).toContain('"logo":"')
})

onPhone('tells on return what came meanwhile, and goes on after it', async ({ phone, server }) => {
  // Set up before the request is made, so that its answer can be kept back.
  const withdrawal = server.control.hold('POST v1/cases/delete/:id')
  await phone.signIn('aina')
  await phone.open('CaseManagementDetailContainer', { caseId: 1 })
  await phone.press('More actions', 'Withdraw Case')
  await phone.type('Comments', 'It works now')
  // Not awaited yet: after pressing, `press` waits for answers on their way, and this one is held
  // until `leave` lets it go.
  const pressed = phone.press('Yes')
  await withdrawal.arrived
  // `leave` calls the release once the application is in the background, so the answer arrives
  // while nobody is looking.
  await phone.leave(1, withdrawal.release)
  await pressed
  await phone.press('OK')
  await phone.see('Hey Aina')
})

onPhone('insists on a newer version, whatever else it asks', async ({ phone, company }) => {
  // The first start must get through before the company raises its oldest version.
  await phone.see('Sign in')
  company.oldestVersion = '99.0'
  phone.device.update = { isAvailable: true, manifestString: '{}' }
  await phone.start()
  // Starting has emptied the list of calls, so this is a check by the new run. The name is
  // compared by its beginning, which also fits "checkForUpdateAsync".
  await phone.called('ExpoUpdates.checkForUpdate')
  await phone.leave(1)
  await phone.press('Update Now', 'No, thanks')
  // Pressing "Update Now" doesn't settle the matter: on the next return the demand must be there
  // again.
  await phone.leave(1)
  await phone.press('Update Now')
})

onPhone('installs an update', async ({ phone }) => {
  for (const [isMandatoryUpdate, button] of [
    [false, 'Sure'],
    [true, 'OK'],
  ]) {
    const manifest = { id: 'update', extra: { expoClient: { extra: { isMandatoryUpdate } } } }
    phone.device.update = { isAvailable: true, manifestString: JSON.stringify(manifest) }
    await phone.start()
    await phone.press(String(button))
    // Each start empties the list of calls, so the reload of the first round can't count for the
    // second.
    await phone.called('ExpoUpdates.reload')
  }
})
