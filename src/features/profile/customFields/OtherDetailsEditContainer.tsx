import { companyActionExecute } from '../../../actions/company'
import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { userActionExecute } from '../../../actions/user'
import { isSame } from '../../../api/byValue'
import { asItCame, maybe } from '../../../api/readers'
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

/** The company's entry of a field counts; the user's own one only fills its gaps. */
function fillGaps(field: CustomField, ownFields: CustomField[]): CustomField {
  const own = ownFields.find(({ id }) => isSame(id, field.id)) ?? field
  return {
    ...field,
    value: maybe(asItCame)(field.value) ?? own.value,
    attachments: field.attachments.length > 0 ? field.attachments : own.attachments,
  }
}

/** The company's fields as the user has filled them in. Without both lists a save could erase what the user has. */
async function load(call: Call, isKnown: boolean): Promise<Reply<CustomField[]>> {
  const [settings, company, own] = await Promise.all([
    call(profileSettingsActionExecute, 'get_visibilityInfo'),
    call(companyActionExecute, 'get_companyCustomField').then(as(customFields)),
    call(userActionExecute, 'get_userCustomFields').then(as(customFields)),
  ])
  if (!settings.ok && !isKnown) return settings
  if (!company.ok) return company
  if (!own.ok) return own
  // An empty list says that this user has none of them.
  if (Array.isArray(own.body.data) && own.data.length === 0) return own
  return { ...company, data: customFields(company.data.map((field) => fillGaps(field, own.data))) }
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
