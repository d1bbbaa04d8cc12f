/*
 * Shows the record form for a dependent, passing its props on unchanged.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { dependentForm } from './dependents'

export default function MyDependentEditContainer(props: RecordProps) {
  return <RecordForm kind={dependentForm} {...props} />
}
