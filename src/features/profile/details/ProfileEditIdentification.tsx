/*
 * Opens the identity card form with the given record only for "edit"; any other update_type starts
 * it without one.
 */
import type { StoredRecord } from '../form/Field'
import { RecordForm } from '../form/RecordForm'
import { identificationForm } from './identification'

interface Props {
  update_type?: string
  id_data?: StoredRecord
}

export default function ProfileEditIdentification({ update_type, id_data }: Props) {
  return <RecordForm kind={identificationForm} record={update_type === 'edit' ? id_data : undefined} />
}
