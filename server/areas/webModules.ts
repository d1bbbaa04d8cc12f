import { ok, refuse, type Routes } from '../routes'

const EWA_PROVIDER = { provider_name: 'Duit Awal', redirect_link: '/pages/ewa/home' }

/** Modules that run as web pages inside the application, which asks here for the address. */
export const webModules: Routes = {
  'GET v1/flexi-benefits/url': () => ok({ url: '/pages/flexi-benefits/main' }),
  'GET v1/other/status-checkin/get-url': () => ok({ url: '/pages/status-checkin/user-checkins' }),
  'POST v1/other/team-calendar/get-url': () => ok({ url: '/pages/calendar/index' }),
  'GET v1/other/insurance/access': () => ok(undefined, { url: '/pages/insurance/categories' }),

  'GET v1/ewa/overview': ({ person }) =>
    ok({
      ...EWA_PROVIDER,
      ewa_id: person.id,
      is_user_consented: person.sharesDataForEwa,
      is_required_fields_exists: true,
    }),
  'POST v1/ewa/give-consent': ({ person, body }) => {
    if (Number(body.ewa_id) !== person.id) return refuse('This request belongs to somebody else.', 403, { data: null })
    person.sharesDataForEwa = true
    return ok({ redirect_link: EWA_PROVIDER.redirect_link })
  },
}
