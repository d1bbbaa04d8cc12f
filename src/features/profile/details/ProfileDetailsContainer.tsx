import { myDetailsActionExecute } from '../../../actions/myDetails'
import { listFrom } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import type { StoredRecord } from '../form/Field'
import { recordsFrom } from '../form/RecordKind'
import { canAdd, canEdit, RecordSection } from '../sections/RecordSection'
import { SectionScreen } from '../sections/SectionScreen'
import { employmentInfoSection } from './employmentInfo'
import { identificationSection } from './identification'
import { personalInfoSection } from './personalInfo'
import { vehicleSection } from './vehicles'

const firebase = {
  sceneName: 'my_details_screen',
  className: 'MyDetailsScreen',
  logEvent: 'view_my_details_screen',
}

const MOST_IDENTIFICATIONS = 3

/** What the company keeps of the user: person, employment, identity cards and vehicles. */
export default function ProfileDetailsContainer() {
  const { busy, call } = useCall()
  const personal = useLoad(() => call(myDetailsActionExecute, 'get_userPersonalInfo'))
  const employment = useLoad(() => call(myDetailsActionExecute, 'get_userEmploymentInfo'))
  const identification = useLoad(() => call(myDetailsActionExecute, 'get_userIdentificationInfo'))
  const vehicles = useLoad(() => call(myDetailsActionExecute, 'get_userVehicleInfo'))
  const identifications = recordsFrom(identification.data)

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
        records={recordsFrom(personal.data)}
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
      <RecordSection kind={employmentInfoSection} read={employment} records={listFrom<StoredRecord>(employment.data)} />
      <RecordSection
        kind={identificationSection}
        read={identification}
        records={identifications}
        action={
          canAdd(identification) &&
          identifications.length < MOST_IDENTIFICATIONS && {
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
        records={recordsFrom(vehicles.data)}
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
