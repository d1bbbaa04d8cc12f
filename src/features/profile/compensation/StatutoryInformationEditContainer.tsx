/*
 * Shows RecordForm with the statutory description and passes its props on.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { statutoryForm } from './statutoryInfo'

export default function StatutoryInformationEditContainer(props: RecordProps) {
  return <RecordForm kind={statutoryForm} {...props} />
}
