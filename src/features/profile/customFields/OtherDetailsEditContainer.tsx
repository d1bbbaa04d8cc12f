/*
 * Feeds CustomFieldsScreen with one list made out of three requests. The visibility settings in
 * the store decide whether it can be edited and whether a failed settings request matters.
 */
import { companyActionExecute } from '../../../actions/company'
import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { userActionExecute } from '../../../actions/user'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { type CustomField, customFields } from '../../../ui/customFields'
import { sectionView } from '../sectionView'
import { CustomFieldsScreen } from './CustomFieldsScreen'

const firebase = {
  sceneName: 'other_details_screen',
  className: 'OtherDetailsScreen',
  logEvent: 'view_other_details_screen',
}

/** The company's list says what the user has filled in, the user's own one only whether there is anything to fill in. */
async function load(call: Call, isKnown: boolean): Promise<Reply<CustomField[]>> {
  // The three don't depend on each other, so they run together. Of the settings reply only its
  // success is looked at here.
  const [settings, company, own] = await Promise.all([
    call(profileSettingsActionExecute, 'get_visibilityInfo'),
    call(companyActionExecute, 'get_companyCustomField').then(as(customFields)),
    call(userActionExecute, 'get_userCustomFields'),
  ])
  // Settings that are already in the store will do, so their failure stops the load only when
  // there are none.
  if (!settings.ok && !isKnown) return settings
  // Only a successful reply with a truly empty list counts. A failed one, or one of another shape,
  // leaves the company's list standing.
  const isNobodyAsked = own.ok && Array.isArray(own.data) && own.data.length === 0
  // An emptied list makes the screen show its empty state; a failed company reply goes back
  // unchanged.
  return company.ok && isNobodyAsked ? { ...company, data: [] } : company
}

/** The company's extra fields that belong to no section. */
export default function OtherDetailsEditContainer() {
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  return (
    <CustomFieldsScreen
      headerText={t('profile.other_details')}
      firebase={firebase}
      load={(call) => load(call, settings.length > 0)}
      isReadOnly={!sectionView(settings, 'custom_fields').isVisible}
      saving={{
        heading: t('profile.other_details'),
        agree: 'click_yes_submit_other_details',
        refusalTitle: 'common.error',
        done: t('profile.details_updated_alert'),
      }}
    />
  )
}
