/*
 * Shows the record form for a beneficiary, passing its props on unchanged.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { beneficiaryForm } from './beneficiaries'

export default function MyBeneficiaryEditContainer(props: RecordProps) {
  return <RecordForm kind={beneficiaryForm} {...props} />
}
