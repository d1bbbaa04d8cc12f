import { myDetailsActionExecute } from '../../../actions/myDetails'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { canAdd, canEdit } from '../sections/linksTo'
import { RecordSection } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { storedRecord } from '../StoredRecord'
import { employmentInfoSection } from './employmentInfo'
import { identificationForm, identificationSection } from './identification'
import { personalInfoForm, personalInfoSection } from './personalInfo'
import { vehicleForm, vehicleSection } from './vehicles'

const firebase = {
  sceneName: 'my_details_screen',
  className: 'MyDetailsScreen',
  logEvent: 'view_my_details_screen',
}

const MOST_IDENTIFICATIONS = 3

/** What the company keeps of the user: person, employment, identity cards and vehicles. */
export default function ProfileDetailsContainer() {
  const { busy, call } = useCall()
  const personal = useLoad(() => personalInfoForm.calls.read(call))
  const employment = useLoad(() => call(myDetailsActionExecute, 'get_userEmploymentInfo').then(as(list(storedRecord))))
  const identification = useLoad(() => identificationForm.calls.read(call))
  const vehicles = useLoad(() => vehicleForm.calls.read(call))

  return (
    <SectionScreen
      headerText={t('profile.profile_details.my_details')}
      firebase={firebase}
      reads={[personal, employment, identification, vehicles]}
      busy={busy}
    >
      <RecordSection
        kind={personalInfoSection}
        read={personal}
        records={personal.data}
        hasCustomFields
        action={
          canEdit(personal) && {
            text: 'Edit',
            onPress() {
              firebaseLogEvent('click_edit_personal_info_details')
              open('ProfileDetailsEditContainer')
            },
          }
        }
      />
      <RecordSection kind={employmentInfoSection} read={employment} records={employment.data} hasCustomFields />
      <RecordSection
        kind={identificationSection}
        read={identification}
        records={identification.data}
        action={
          canAdd(identification) &&
          (identification.data ?? []).length < MOST_IDENTIFICATIONS && {
            text: 'Add',
            onPress() {
              firebaseLogEvent('click_add_identification_info')
              open('ProfileEditIdentification', { update_type: 'add' })
            },
          }
        }
        onEdit={
          canEdit(identification) &&
          ((id_data) => {
            firebaseLogEvent('click_edit_identification_info')
            open('ProfileEditIdentification', { update_type: 'edit', id_data })
          })
        }
        editorTitle="profile.identification_info.identification_info_title"
      />
      <RecordSection
        kind={vehicleSection}
        read={vehicles}
        records={vehicles.data}
        action={canAdd(vehicles) && { text: 'Add', onPress: () => open('ProfileVehicleInfoContainer') }}
        onEdit={
          canEdit(vehicles) &&
          ((id_data) => {
            firebaseLogEvent('click_edit_vehicle_info')
            open('ProfileVehicleInfoContainer', { update_type: 'edit', id_data })
          })
        }
        editorTitle="profile.vehicle_info.edit_vehicle_info"
      />
    </SectionScreen>
  )
}
