/*
 * Describes the vehicle part of the profile twice: once as rows for reading a stored record, once
 * as a form for changing it. Both descriptions use the section name 'vehicle_info', and the type
 * list built here serves both, so the rows and the form's choice name a type alike. Calls to read,
 * add and change a vehicle go through myDetailsActionExecute. The form's open function leads to
 * the screen at the end, which hands the record on to RecordForm.
 */
import { myDetailsActionExecute } from '../../../actions/myDetails'
import { number } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { fixedChoice } from '../fields/fixedChoice'
import { text } from '../fields/text'
import { tick } from '../fields/tick'
import { type FormKind, recordCalls } from '../form/FormKind'
import { RecordForm } from '../form/RecordForm'
import type { SectionKind } from '../sections/RecordSection'
import { yesOrNo } from '../sections/values'
import type { StoredRecord } from '../StoredRecord'

/**
 * Kept apart from the list because the form also needs this one entry as its first choice. It is a
 * function so that t runs at each call, not once when the module loads.
 */
const car = () => ({ id: 1, name: t('profile.vehicle_info.car') })
const types = () => [car(), { id: 2, name: t('profile.vehicle_info.motorcycle') }]

export const vehicleSection: SectionKind = {
  section: 'vehicle_info',
  title: 'profile.profile_details.vehicle_info',
  event: 'click_vehicle_info',
  rows: [
    {
      title: 'profile.vehicle_info.vehicle_type',
      keys: ['vehicle_type'],
      value: 'type',
      // The record holds an id, so the name is looked up: 2 gives the motorcycle text, and an id
      // outside the list, such as 3, gives undefined. The strict comparison needs number() to have
      // made the stored value numeric first.
      write: (type) => types().find(({ id }) => id === number(type))?.name,
    },
    { title: 'profile.vehicle_info.vehicle_brand', keys: ['vehicle_brand'], value: 'brand' },
    { title: 'profile.vehicle_info.vehicle_model', keys: ['vehicle_model'], value: 'model' },
    {
      title: 'profile.vehicle_info.vehicle_registration_number',
      keys: ['vehicle_registration_number'],
      value: 'registration_number',
    },
    {
      title: 'profile.vehicle_info.is_primary_vehicle',
      keys: ['is_primary_vehicle'],
      value: 'is_primary',
      write: yesOrNo,
    },
  ],
  none: 'profile.vehicle_info.no_vehicle_info_found',
  editorTitle: 'profile.vehicle_info.edit_vehicle_info',
}

export const vehicleForm: FormKind = {
  section: 'vehicle_info',
  title: 'profile.vehicle_info.edit_vehicle_info',
  fields: [
    fixedChoice('type', {
      title: 'profile.vehicle_info.vehicle_type',
      placeholder: 'profile.vehicle_info.vehicle_type_label',
      keys: ['vehicle_type'],
      entries: types,
      first: car,
    }),
    text('brand', {
      title: 'profile.vehicle_info.vehicle_brand',
      placeholder: 'profile.vehicle_info.vehicle_brand_label',
      keys: ['vehicle_brand'],
      required: 'shown',
    }),
    text('model', {
      title: 'profile.vehicle_info.vehicle_model',
      placeholder: 'profile.vehicle_info.vehicle_model_label',
      keys: ['vehicle_model'],
      required: 'shown',
    }),
    text('registration_number', {
      title: 'profile.vehicle_info.vehicle_registration_number',
      placeholder: 'profile.vehicle_info.vehicle_reg_num_label',
      keys: ['vehicle_registration_number'],
      required: 'shown',
    }),
    tick('is_primary', { title: 'profile.vehicle_info.is_primary_vehicle', keys: ['is_primary_vehicle'] }),
  ],
  calls: recordCalls(myDetailsActionExecute, {
    read: 'get_userVehicleInfo',
    add: 'post_userVehicleInfo',
    change: 'put_userVehicleInfo',
  }),
  // The record travels under the name id_data here and becomes data again in the screen below, so
  // the two renamings must change together.
  open: ({ update_type, data }) => open('ProfileVehicleInfoContainer', { update_type, id_data: data }),
  events: { edit: 'click_edit_vehicle_info' },
  leaveQuestion: 'profile.discard_changes_alert',
}

interface Props {
  update_type?: string
  id_data?: StoredRecord
}

/**
 * Both props are optional, so RecordForm may get undefined for either.
 */
export default function ProfileVehicleInfoContainer({ update_type, id_data }: Props) {
  return <RecordForm kind={vehicleForm} update_type={update_type} data={id_data} />
}
