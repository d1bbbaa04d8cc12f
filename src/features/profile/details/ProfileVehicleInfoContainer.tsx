/*
 * Opens the vehicle form with the given record only for "edit"; otherwise it starts without one.
 */
import type { StoredRecord } from '../form/Field'
import { RecordForm } from '../form/RecordForm'
import { vehicleForm } from './vehicles'

interface Props {
  update_type?: string
  id_data?: StoredRecord
}

export default function ProfileVehicleInfoContainer({ update_type, id_data }: Props) {
  return <RecordForm kind={vehicleForm} record={update_type === 'edit' ? id_data : undefined} />
}
