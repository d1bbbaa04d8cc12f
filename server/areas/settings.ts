/*
 * Answers with the oldest version the company names, and where to get a newer one.
 */
import { anyone, ok, type Routes } from '../routes'

export const settings: Routes = {
  'GET v1/settings/force-update-version': anyone(({ company }) =>
    ok({
      version: company.oldestVersion,
      in_app_store_urls: { ios: '/pages/store/ios', android: '/pages/store/android' },
    }),
  ),
}
