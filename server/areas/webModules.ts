import { type Call, ok, refuse, type Routes } from '../routes'
import { bankAccounts } from './profile/compensation'
import { listRecords } from './profile/records'

const EWA_PAGE = { redirect_link: '/pages/ewa/home' }

/** The partner pays the wages into it. */
const hasBankAccount = (call: Call) => listRecords(call, bankAccounts).length > 0

/** `data` tells the user why, as in any overview. */
const refuseWages = (details: object) =>
  refuse('Refused', 400, {
    data: {
      ...details,
      is_required_fields_exists: false,
      message: 'Please add your bank account under My Compensation first.',
    },
  })

/** Modules that run as web pages inside the application, which asks here for the address. */
export const webModules: Routes = {
  'GET v1/flexi-benefits/url': () => ok({ url: '/pages/flexi-benefits/main' }),
  'GET v1/other/status-checkin/get-url': () => ok({ url: '/pages/status-checkin/user-checkins' }),
  'POST v1/other/team-calendar/get-url': () => ok({ url: '/pages/calendar/index' }),
  'GET v1/other/insurance/access': () => ok(undefined, { url: '/pages/insurance/categories' }),

  'GET v1/ewa/overview': (call) => {
    const { id, sharesDataForEwa } = call.person
    const details = { provider_name: 'Duit Awal', ewa_id: id, is_user_consented: sharesDataForEwa }
    if (sharesDataForEwa) return ok({ ...details, ...EWA_PAGE })
    return hasBankAccount(call) ? ok({ ...details, is_required_fields_exists: true }) : refuseWages(details)
  },
  'POST v1/ewa/give-consent': (call) => {
    const { person, body } = call
    if (Number(body.ewa_id) !== person.id) return refuse('This request belongs to somebody else.', 403, { data: null })
    // The address alone doesn't mean that somebody may go there.
    if (!hasBankAccount(call)) return refuseWages(EWA_PAGE)
    person.sharesDataForEwa = true
    return ok(EWA_PAGE)
  },
}
