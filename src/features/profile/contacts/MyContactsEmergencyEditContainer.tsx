/*
 * Shows RecordForm with the emergency contact description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { emergencyContactForm } from './emergencyContacts'

export default function MyContactsEmergencyEditContainer(props: RecordProps) {
  return <RecordForm kind={emergencyContactForm} {...props} />
}
