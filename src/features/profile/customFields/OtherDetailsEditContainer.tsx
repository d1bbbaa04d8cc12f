import { companyActionExecute } from '../../../actions/company'
import { profileSettingsActionExecute } from '../../../actions/profileSettings'
import { userActionExecute } from '../../../actions/user'
import { isSame } from '../../../api/byValue'
import { type Call, type Reply } from '../../../api/useCall'
import { useAppSelector } from '../../../reducers/store'
import { t } from '../../../texts/translator'
import { type CustomField, customFieldsFrom } from '../../../ui/customFields'
import { sectionView } from '../sectionView'
import { CustomFieldsScreen } from './CustomFieldsScreen'

const firebase = {
  sceneName: 'other_details_screen',
  className: 'OtherDetailsScreen',
  logEvent: 'view_other_details_screen',
}

/** A choice may be stored as its text, which the server doesn't take back. */
const withOptionId = ({ value, select_options, ...field }: CustomField): CustomField => ({
  ...field,
  select_options,
  value: select_options?.find((option) => option.value === value)?.id ?? value,
})

/** The company's fields as the user has filled them in. Without both lists a save could erase what the user has. */
async function load(call: Call, isKnown: boolean): Promise<Reply<CustomField[]>> {
  const [settings, company, own] = await Promise.all([
    call(profileSettingsActionExecute, 'get_visibilityInfo'),
    call(companyActionExecute, 'get_companyCustomField'),
    call(userActionExecute, 'get_userCustomFields'),
  ])
  if (!settings.ok && !isKnown) return settings
  if (!company.ok) return company
  if (!own.ok) return own
  const filled = customFieldsFrom(own.data)
  // An empty list says that this user has none of them.
  const hasNone = Array.isArray(own.data) && filled.length === 0
  return {
    ...company,
    data: hasNone
      ? []
      : customFieldsFrom(company.data).map((field) =>
          withOptionId({ ...field, ...pick(filled.find(({ id }) => isSame(id, field.id))) }),
        ),
  }
}

const pick = (own?: CustomField) => own && { value: own.value, attachments: own.attachments }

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
