/*
 * Shows the record form for a spouse, passing its props on unchanged.
 */
import { RecordForm, type RecordProps } from '../form/RecordForm'
import { spouseForm } from './spouses'

export default function MySpouseEditContainer(props: RecordProps) {
  return <RecordForm kind={spouseForm} {...props} />
}
