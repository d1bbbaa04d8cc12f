/*
 * Shows RecordForm with the personal address description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { personalAddressForm } from './personalAddresses'

export default function MyContactsPersonalAddressEditContainer(props: RecordProps) {
  return <RecordForm kind={personalAddressForm} {...props} />
}
