/*
 * Shows RecordForm with the personal contact description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { personalContactForm } from './personalContacts'

export default function MyContactsPersonalEditContainer(props: RecordProps) {
  return <RecordForm kind={personalContactForm} {...props} />
}
