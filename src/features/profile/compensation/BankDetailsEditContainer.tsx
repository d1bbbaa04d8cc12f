/*
 * Shows RecordForm for a bank account, passing the scene's props on unchanged.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { bankForm } from './bankAccounts'

export default function BankDetailsEditContainer(props: RecordProps) {
  return <RecordForm kind={bankForm} {...props} />
}
