import { type Call, ok, refuse, type Routes } from '../routes'
import { bankAccounts } from './profile/compensation'
import { listRecords } from './profile/records'

const EWA_PAGE = { redirect_link: '/pages/ewa/home' }

/** The partner pays the wages into it. */
const hasBankAccount = (call: Call) => listRecords(call, bankAccounts).length > 0

const NO_BANK_ACCOUNT = 'Please add your bank account under My Compensation first.'

/** Modules that run as web pages inside the application, which asks here for the address. */
export const webModules: Routes = {
  'GET v1/flexi-benefits/url': () => ok({ url: '/pages/flexi-benefits/main' }),
  'GET v1/other/status-checkin/get-url': () => ok({ url: '/pages/status-checkin/user-checkins' }),
  'POST v1/other/team-calendar/get-url': () => ok({ url: '/pages/calendar/index' }),
  'GET v1/other/insurance/access': () => ok(undefined, { url: '/pages/insurance/categories' }),

  'GET v1/ewa/overview': (call) => {
    const { id, sharesDataForEwa } = call.person
    const canConsent = hasBankAccount(call)
    return ok({
      provider_name: 'Duit Awal',
      ewa_id: id,
      is_user_consented: sharesDataForEwa,
      ...(sharesDataForEwa && EWA_PAGE),
      is_required_fields_exists: canConsent,
      message: canConsent ? '' : NO_BANK_ACCOUNT,
    })
  },
  'POST v1/ewa/give-consent': (call) => {
    const { person, body } = call
    if (Number(body.ewa_id) !== person.id) return refuse('This request belongs to somebody else.', 403, { data: null })
    if (!hasBankAccount(call)) return refuse(NO_BANK_ACCOUNT, 400, { data: null })
    person.sharesDataForEwa = true
    return ok(EWA_PAGE)
  },
}
